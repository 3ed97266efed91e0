/*
 * Stacks one text field per state: empty, focused, filled, in error and disabled, with the last
 * two also combined. Each FieldSample holds its own text, so typing in one leaves the others
 * alone.
 */
import { FieldSample } from './FieldSample';
import { GalleryPage } from './GalleryPage';

/**
 * Shared by an empty field and a disabled one.
 */
const ERROR = 'Ce champ est obligatoire';

export function FieldsSection() {
  return (
    <GalleryPage>
      <FieldSample label="Vide" />
      <FieldSample label="Avec le focus" autoFocus />
      <FieldSample label="Rempli" value="Atelier Jégou" helper="Tel qu'il figure sur votre Kbis" />
      <FieldSample label="En erreur" value="Égypte" error="Cette adresse n'est pas valide" />
      <FieldSample label="Vide, en erreur" error={ERROR} />
      <FieldSample label="Désactivé" value="Gypse" editable={false} />
      <FieldSample label="Désactivé, en erreur" value="Gypse" error={ERROR} editable={false} />
    </GalleryPage>
  );
}

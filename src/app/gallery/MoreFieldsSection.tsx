/*
 * Continues the field samples with icons, the small theme and several lines of text. As these go
 * through FieldSample, each can be typed in.
 */
import { EnumFieldTextTheme } from '@/ui/forms/EnumFieldTextTheme';
import { Camera } from '@/ui/icons/Camera';
import { Email } from '@/ui/icons/Email';
import { Search } from '@/ui/icons/Search';
import { FieldSample } from './FieldSample';
import { GalleryPage } from './GalleryPage';

/**
 * Its own length is also the field's maxLength, so the sample starts exactly full, and stays so if
 * the text is changed.
 */
const NOTE = 'Achat de deux pinceaux et de papier gaufré pour les étiquettes du marché de Noël.';

/**
 * A function instead of an element, so that the field can hand over the color to draw with; the
 * camera sample passes a plain element.
 */
const drawSearch = ({ color }: { color: string }) => <Search size={18} color={color} />;

export function MoreFieldsSection() {
  return (
    <GalleryPage>
      <FieldSample label="Avec des icônes" icon={{ component: Email, size: 24 }} rightElement={<Camera />} />
      <FieldSample
        label="Icône et erreur"
        value="jegou@"
        icon={{ component: Email, size: 24 }}
        error="Cette adresse n'est pas valide"
      />
      <FieldSample placeholder="Rechercher" rightElement={drawSearch} theme={EnumFieldTextTheme.small} />
      <FieldSample value="Petit, rempli" theme={EnumFieldTextTheme.small} />
      <FieldSample label="Sur plusieurs lignes" value={NOTE} maxLength={NOTE.length} multiline />
      <FieldSample label="Sur plusieurs lignes, vide" multilineMinHeight={110} multiline />
    </GalleryPage>
  );
}

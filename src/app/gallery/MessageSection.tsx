/*
 * Fills GenericMessageModal with all its texts and two buttons at once, in the size the caller
 * asks for.
 */
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Danger } from '@/ui/icons/Danger';
import type { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { GenericMessageModal } from '@/ui/modals/GenericMessageModal';

/** As much text as a message modal gets in the worst case. */
export function MessageSection({ size }: { size: EnumModalSize }) {
  // The size is a prop so that the same content can be compared from one size to another. Buttons
  // are described by component, key and label, and the modal creates them; the second also carries
  // a danger color.
  return (
    <GenericMessageModal
      size={size}
      header={<Danger size={80} />}
      title="Votre virement n'a pas pu être envoyé"
      messageStrong="Le plafond de votre compte est atteint pour ce mois. Vous pouvez réessayer avec un montant plus petit."
      messageLight="Votre solde n'a pas changé. Notre équipe répond à vos questions du lundi au vendredi."
      buttons={[
        { buttonKey: 'retry', buttonComponent: Buttons.Primary, buttonLabel: 'Réessayer' },
        {
          buttonKey: 'delete',
          buttonComponent: Buttons.Secondary,
          buttonLabel: 'Abandonner',
          buttonColor: 'danger',
        },
      ]}
    />
  );
}

/*
 * Shows the alert modal with each part filled: title, icon, a button in the warning colour, and a
 * text as its content. It holds no state, and the button is given no press handler.
 */
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { AlertModal } from '@/ui/modals/AlertModal';

export function AlertModalSection() {
  return (
    <AlertModal
      title="Plafond presque atteint"
      titleIcon={<Cross size={50} />}
      buttons={<Buttons.Primary label="Augmenter le plafond" color="warning" />}
    >
      <Typography.Text
        text="Il reste 120 € à dépenser avec votre carte ce mois-ci."
        family="MUKTA_REGULAR"
        weight="H4"
        centered
        style={{ marginTop: 20 }}
      />
    </AlertModal>
  );
}

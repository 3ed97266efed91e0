import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Danger } from '@/ui/icons/Danger';
import { AlertModal } from '@/ui/modals/AlertModal';

export function AlertModalSection() {
  return (
    <AlertModal
      title="Carte bientôt expirée"
      titleIcon={<Danger size={100} />}
      buttons={<Buttons.Primary label="Commander une carte" color="warning" />}
    >
      <Typography.Text
        text="Votre carte ne fonctionnera plus après le 30 juin."
        family="MUKTA_REGULAR"
        weight="H4"
        centered
        style={{ marginTop: 20 }}
      />
    </AlertModal>
  );
}

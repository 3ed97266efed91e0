/*
 * Fills the page with a picture, a text and a button when there's no beneficiary to choose.
 */
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Plus } from '@/ui/icons/Plus';
import { PicturePage } from '@/ui/pages/PicturePage';
import { AddBeneficiary } from '@/ui/pictures/AddBeneficiary';

export function NoBeneficiary({ onAddBeneficiary }: { onAddBeneficiary: () => void }) {
  const { t } = useTranslation();
  // The button only calls `onAddBeneficiary`, the handler that `BeneficiariesContainer` also gives
  // to the list, so both buttons for adding lead to the same place.
  return (
    <PicturePage
      picture={<AddBeneficiary />}
      title={t('screens.transfer.noBeneficiary.title')}
      text={t('screens.transfer.noBeneficiary.desc')}
    >
      <Buttons.Primary
        label={t('screens.transfer.noBeneficiary.button')}
        icon={Plus}
        withoutSpacing
        noMargin
        onPress={onAddBeneficiary}
      />
    </PicturePage>
  );
}

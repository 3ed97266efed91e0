/*
 * Asks for a last yes before the saved receiver is deleted. Cancel just goes back, while the red
 * button gives the beneficiary's id to the mutation from useDeleteBeneficiary. The mutation's
 * isLoading feeds both buttons, so the choice can't be cancelled once the request is under way.
 * What follows a deletion isn't decided in this component.
 */
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { useDeleteBeneficiary } from '@/business/bank/beneficiaries/hooks/useDeleteBeneficiary';
import { useSavedReceiver } from '@/business/bank/beneficiaries/hooks/useSavedReceiver';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Cross } from '@/ui/icons/Cross';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';
import { PageHeading } from '@/ui/pages/PageHeading';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

export function DeleteBeneficiaryConfirmationScreen({
  navigation,
}: ScreenProps<'MODAL_BENEFICIARY_DELETION_CONFIRMATION'>) {
  const { t } = useTranslation();
  // Can be missing, which is why the delete button tests it before it reads the id: with no
  // receiver saved, a press sends nothing.
  const beneficiary = useSavedReceiver();
  const [remove, { isLoading }] = useDeleteBeneficiary();

  return (
    <AdaptiveModal backIcon={Cross}>
      <View style={{ alignItems: 'center', padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}>
        <BrokenCup />
        <PageHeading text={t('screens.deleteBeneficiary.title')} />
        <View style={{ alignSelf: 'stretch', flexDirection: 'row', gap: scaleUsingWidth(16) }}>
          <Buttons.Secondary
            label={t('screens.deleteBeneficiary.cancel')}
            withoutSpacing
            disabled={isLoading}
            onPress={() => navigation.goBack()}
            style={{ flex: 1 }}
          />
          <Buttons.Primary
            label={t('screens.deleteBeneficiary.delete')}
            color="danger"
            withoutSpacing
            noMargin
            loading={isLoading}
            onPress={() => beneficiary && remove(beneficiary.id)}
            style={{ flex: 1 }}
          />
        </View>
      </View>
    </AdaptiveModal>
  );
}

/*
 * Lists what the customer loses and deletes the account after a press on the danger button. The
 * outcome doesn't change the way out: success and failure both lead to the bank tab's accounts.
 * While the deletion runs, the way back is blocked and cancelling is disabled, so the screen stays
 * until leave is called.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { deleteAccount } from '@/business/bank/accounts/accountsActions';
import { selectCorporateIsEIEIRL } from '@/business/corporate/corporateSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { InformationContainer } from '@/ui/block/InformationContainer';
import { Cross } from '@/ui/icons/Cross';
import { CrossRounded } from '@/ui/icons/CrossRounded';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';

/** Disconnects an account of another bank, once the customer knows what goes with it. */
export function ConfirmDeleteAccountScreen({
  navigation,
  route: { params },
}: ScreenProps<'MODAL_CONFIRM_DELETE_ACCOUNT'>) {
  const { accountId } = params;
  const { t } = useTranslation();
  const isSoleTrader = useSelector(selectCorporateIsEIEIRL);
  // The translation must hold a list here, which returnObjects hands over as an array to spread. A
  // sole trader gets one more point at the end: three general points would make four.
  const losses = [
    ...t('screens.confirmDeleteAccount.infoPoints', { returnObjects: true }),
    ...(isSoleTrader ? [t('screens.confirmDeleteAccount.tdaeInfoPoint')] : []),
  ];

  // Names the whole path down to the accounts instead of going back, because the screen below may
  // belong to the account that was just removed.
  const leave = () =>
    navigation.navigate('APP', {
      screen: 'TABBAR',
      params: { screen: 'TABBAR_BANK', params: { screen: 'BANK_ACCOUNTS' } },
    });
  const [remove, removing] = useAsync(() => deleteAccount({ accountId }), {
    onSuccess: leave,
    onError: leave,
  });
  // Covers the ways out that the disabled button doesn't, such as the modal's own close icon.
  useNoWayBack(removing);

  return (
    <AdaptiveModal backIcon={Cross} header={t('screens.confirmDeleteAccount.title')}>
      <View style={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}>
        <Typography.Text
          text={t('screens.confirmDeleteAccount.info')}
          family="MUKTA_REGULAR"
          weight="H4"
          centered
        />
        <InformationContainer
          variant="danger"
          data={losses.map((label) => ({ icon: CrossRounded, label }))}
          style={{ marginVertical: 0 }}
        />
        <Buttons.Primary
          label={t('screens.confirmDeleteAccount.deleteAccount')}
          color="danger"
          withoutSpacing
          noMargin
          loading={removing.isLoading}
          onPress={remove}
        />
        <Buttons.Secondary
          label={t('common.cancel')}
          withoutSpacing
          disabled={removing.isLoading}
          onPress={() => navigation.goBack()}
        />
      </View>
    </AdaptiveModal>
  );
}

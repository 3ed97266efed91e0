/*
 * Shows the status, period and turnover of one record as separated rows and, while that record is
 * in progress, the buttons to change it or approve its payment. Changing it opens the funnel with
 * nothing but the sortKey, so the funnel looks the record up by itself. Approving fetches the
 * mandates first and navigates from the success callback, where they are combined with the
 * accounts to work out the first payment step.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { DetailsSection } from '@/business/tdae/components/DetailsSection';
import { HorizontalSeparator } from '@/business/tdae/components/HorizontalSeparator';
import { getFirstPaymentStep } from '@/business/tdae/getFirstPaymentStep';
import { useAccountsWithIban } from '@/business/tdae/hooks/useAccountsWithIban';
import { useGetTdaeMandates } from '@/business/tdae/hooks/useGetTdaeMandates';
import { TDAEState } from '@/business/tdae/tdaeConstants';
import { formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import { getStatusTranslation, isDeclarationCompleted } from '@/business/tdae/tdaeRecordStatus';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { useBottomSpace } from '@/ui/tab-bar/useBottomSpace';

const GROUP = 'screens.services.urssaf.declaration.details';

/** What was declared, and what the customer can still do about it. */
export function TdaeDeclarationDetailsFooter({ tdaeRecord }: { tdaeRecord: TdaeRecord }) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const bottomSpace = useBottomSpace();
  const accounts = useAccountsWithIban();
  const { sortKey, state, totalTurnover } = tdaeRecord;
  // Pressing the button merely starts the request. The modal opens from onSuccess because
  // getFirstPaymentStep needs the fetched mandates, and isLoading keeps the button in its loading
  // look meanwhile.
  const [openPayment, { isLoading }] = useGetTdaeMandates({
    onSuccess: (mandates) =>
      navigation.navigate('MODAL_TDAE_CONFIRMATION', getFirstPaymentStep({ sortKey, mandates, accounts })),
  });
  // The translated label also serves as the React key of its row, so the three texts have to
  // differ. A missing turnover is shown as "0€", and the number is printed unformatted: 1234.5
  // becomes "1234.5€".
  const sections = [
    { label: t(`${GROUP}.status`), value: getStatusTranslation(tdaeRecord) },
    { label: t(`${GROUP}.period`), value: formatTdaePeriod(tdaeRecord) },
    { label: t(`${GROUP}.turnover`), value: `${totalTurnover ?? 0}€` },
  ];

  return (
    <View style={{ padding: scaleUsingWidth(24), paddingBottom: scaleUsingWidth(16) + bottomSpace }}>
      {sections.map(({ label, value }, index) => (
        <View key={label}>
          {index > 0 && <HorizontalSeparator />}
          <DetailsSection label={label.toUpperCase()} value={value} />
        </View>
      ))}
      {state === TDAEState.InProgress && (
        <View style={{ gap: scaleUsingHeight(12), marginTop: scaleUsingHeight(24) }}>
          <Buttons.Secondary
            label={t(`${GROUP}.modify`)}
            withoutSpacing
            onPress={() => navigation.navigate('TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION', { sortKey })}
          />
          {!isDeclarationCompleted(tdaeRecord) && (
            <Buttons.Primary
              label={t(`${GROUP}.approvePayment`)}
              loading={isLoading}
              withoutSpacing
              noMargin
              onPress={openPayment}
            />
          )}
        </View>
      )}
    </View>
  );
}

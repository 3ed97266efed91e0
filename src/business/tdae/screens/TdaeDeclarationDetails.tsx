/*
 * Shows one period with its status and, while it is in progress and not completed, a button
 * towards its payment. Only the sort key is taken from the route; the record is read from the
 * store, so the screen follows what sagas change there. The button asks for the mandates first,
 * and their answer together with the accounts decides what the confirmation modal opens with.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { getFirstPaymentStep } from '@/business/tdae/getFirstPaymentStep';
import { useAccountsWithIban } from '@/business/tdae/hooks/useAccountsWithIban';
import { useGetTdaeMandates } from '@/business/tdae/hooks/useGetTdaeMandates';
import { TDAEState } from '@/business/tdae/tdaeConstants';
import { formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import { getStatusTranslation, isDeclarationCompleted } from '@/business/tdae/tdaeRecordStatus';
import { selectTdaeRecord } from '@/business/tdae/tdaeSelectors';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Text } from '@/design-system/components/typography/Text';
import { WhitePage } from '@/ui/pages/WhitePage';

/** STAND-IN TDAE_DECLARATION_DETAILS: the way to the debit alone. */
export function TdaeDeclarationDetails({ navigation, route }: ScreenProps<'TDAE_DECLARATION_DETAILS'>) {
  const { t } = useTranslation();
  const { sortKey } = route.params.tdaeRecord;
  // Makes a new selector only when the sort key changes, not at each render.
  const record = useSelector(useMemo(() => selectTdaeRecord(sortKey), [sortKey]));
  const accounts = useAccountsWithIban();
  const [openPayment, { isLoading }] = useGetTdaeMandates({
    onSuccess: (mandates) =>
      navigation.navigate('MODAL_TDAE_CONFIRMATION', getFirstPaymentStep({ sortKey, mandates, accounts })),
  });
  // The store may hold no record for this key. The check comes after the hooks, as React needs the
  // same hooks called at each render.
  if (!record) return null;

  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ justifyContent: 'center', gap: 16 }}>
      <Text text={formatTdaePeriod(record)} role="heading" family="MONTSERRAT_BOLD" weight="H4" />
      <Text text={getStatusTranslation(record)} family="MUKTA_REGULAR" weight="H4" />
      {record.state === TDAEState.InProgress && !isDeclarationCompleted(record) && (
        <Buttons.Primary
          label={t('screens.services.urssaf.declaration.details.approvePayment')}
          loading={isLoading}
          onPress={openPayment}
        />
      )}
    </WhitePage>
  );
}

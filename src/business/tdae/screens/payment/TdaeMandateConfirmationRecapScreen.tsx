/*
 * Shows the customer the period, collection date, account and amount of a debit before it is
 * authorised. The record is looked up in the store by its sort key, while the mandate comes
 * complete with the route. Once the record is found, both go to an inner component, which binds
 * them to the request that its one button sends. Nothing on this step can be edited.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { DetailsSection } from '@/business/tdae/components/DetailsSection';
import { HorizontalSeparator } from '@/business/tdae/components/HorizontalSeparator';
import { TdaeDeclarationSummaryTotal } from '@/business/tdae/components/TdaeDeclarationSummaryTotal';
import { usePostTdaePay } from '@/business/tdae/hooks/usePostTdaePay';
import { UrssafHeader } from '@/business/tdae/pictures/UrssafHeader';
import { formatTdaeEndDate, formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import { selectTdaeRecord } from '@/business/tdae/tdaeSelectors';
import type { TdaeMandate, TdaeRecord } from '@/business/tdae/tdaeTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { formatIBAN } from '@/core/format/formatIBAN';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { PaymentStep } from './PaymentStep';

const GROUP = 'screens.services.urssaf.tdaeMandateConfirmationRecap';

/**
 * The key stands for the record, so the step draws it as the store has it now; the mandate is what
 * the step before passed on, and isn't looked up again.
 */
export function TdaeMandateConfirmationRecapScreen({
  route: {
    params: { sortKey, mandate },
  },
}: ScreenProps<'TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED'>) {
  // `selectTdaeRecord(sortKey)` builds a selector. The memo keeps that same one from render to
  // render, until the key changes.
  const record = useSelector(useMemo(() => selectTdaeRecord(sortKey), [sortKey]));
  // Without a record the step stays blank. The split into two components lets the hook below count
  // on a record, as hooks can't be called conditionally.
  return record ? <Recap record={record} mandate={mandate} /> : null;
}

/** What the agency will take, from where and until when: the last word is the customer's. */
function Recap({ record, mandate }: { record: TdaeRecord; mandate: TdaeMandate }) {
  const { t } = useTranslation();
  const [authorize, { isLoading }] = usePostTdaePay(record, mandate);
  const { totalAmount, totalTurnover, endDate } = record;
  // A missing end date shows as "-". The total is compared with null instead of being tested for
  // truth, so an amount of 0 is still shown; null and undefined leave the whole box out.
  return (
    <PaymentStep
      picture={UrssafHeader}
      // The amount has to be in view, too.
      pictureSize={64}
      title={t(`${GROUP}.title`)}
      buttons={
        <Buttons.Primary
          label={t(`${GROUP}.authorizeTaking`)}
          withoutSpacing
          noMargin
          loading={isLoading}
          onPress={authorize}
        />
      }
    >
      <View>
        <DetailsSection
          label={t(`${GROUP}.sectionsLabel.period`).toUpperCase()}
          value={formatTdaePeriod(record)}
        />
        <HorizontalSeparator style={{ marginVertical: 12 }} />
        <DetailsSection
          label={t(`${GROUP}.sectionsLabel.collectionDate`).toUpperCase()}
          value={endDate ? formatTdaeEndDate(endDate) : '-'}
        />
        <HorizontalSeparator style={{ marginVertical: 12 }} />
        <DetailsSection
          label={t(`${GROUP}.sectionsLabel.account`).toUpperCase()}
          value={`${mandate.bankName} - ${formatIBAN(mandate.iban)}`}
        />
      </View>
      {totalAmount != null && (
        <WhiteRoundedContainer
          shadowed
          radius={16}
          withDefaultPadding={false}
          style={{ padding: scaleUsingWidth(16) }}
        >
          <TdaeDeclarationSummaryTotal
            tdaeRecord={record}
            declaredTurnover={totalTurnover}
            isLoading={false}
            chargeEstimate={totalAmount}
          />
        </WhiteRoundedContainer>
      )}
    </PaymentStep>
  );
}

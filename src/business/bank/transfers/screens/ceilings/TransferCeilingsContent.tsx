/*
 * Shows two gauges, for the day and for the month, with a button to ask for other ceilings and, if
 * wanted, one for a new transfer. The limits of the internal account come from
 * `useGetAccountLimits`, pass a check that both have amounts, and are turned into figures by
 * `useComputeLimits`. Loading and failure are left to `Loaded`.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { AccountLimit } from '@/business/bank/accounts/accountsTypes';
import { hasAmounts } from '@/business/bank/accounts/hasAmounts';
import { useGetAccountLimits } from '@/business/bank/transfers/hooks/useGetAccountLimits';
import { useOpenTransfers } from '@/business/bank/transfers/hooks/useOpenTransfers';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { Typography } from '@/design-system/components/typography/Typography';
import { CeilingItem } from '@/ui/block/CeilingItem';
import { Loaded } from '@/ui/containers/Loaded';
import { useComputeLimits } from './useComputeLimits';

/**
 * Has the role of a heading, so that screen readers announce it as one.
 */
function SectionTitle({ text }: { text: string }) {
  return (
    <Typography.Text
      text={text}
      role="heading"
      family="MONTSERRAT_BOLD"
      weight="H6"
      color={THEME.info[500]}
      style={{ marginTop: scaleUsingHeight(8), textTransform: 'uppercase' }}
    />
  );
}

/**
 * Both limits are required here, which the check in `TransferCeilingsContent` ensures. It is a
 * component of its own because `useComputeLimits` is a hook and couldn't be called inside the
 * render function given to `Loaded`.
 */
function Gauges(limits: { limitGlobal: AccountLimit; limitGlobalDaily: AccountLimit }) {
  const { t } = useTranslation();
  // The two gauges depend on each other: what is left of the month can lower the day's remaining
  // amount and maximum.
  const figures = useComputeLimits(limits);
  return (
    <>
      <SectionTitle text={t('screens.transferCeilings.dailyPaymentLimit')} />
      <CeilingItem
        label={t('screens.transferCeilings.leftToSpendToday')}
        value={figures.dailyRemaining}
        leftValue={figures.dailySpent}
        rightValue={figures.dailyMaximum}
      />
      <SectionTitle text={t('screens.transferCeilings.monthlyPaymentLimit')} />
      <CeilingItem
        value={figures.globalRemaining}
        leftValue={figures.globalSpent}
        rightValue={figures.globalCeiling}
      />
    </>
  );
}

/** What may still be sent today and this month, and the way to ask for more. */
export function TransferCeilingsContent({ transferButton = true }: { transferButton?: boolean }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const account = useSelector(selectInternalAccount);
  // Used for the new transfer instead of a plain `navigate`; it is given the account, which may be
  // undefined.
  const openTransfers = useOpenTransfers(account);
  const { limitGlobal, limitGlobalDaily, loading } = useGetAccountLimits(account);
  // All or nothing: if only one limit has amounts, neither gauge is drawn, as the day's figures
  // can't be worked out without the month's.
  const limits =
    hasAmounts(limitGlobal) && hasAmounts(limitGlobalDaily) ? { limitGlobal, limitGlobalDaily } : undefined;

  // Content is displayed once there are limits or loading has ended. Limits that are already known
  // therefore stay in view during a new load, and after a load without usable limits `Loaded`
  // still gets its turn, with undefined data.
  return (
    <ScrollView style={{ alignSelf: 'stretch' }} contentContainerStyle={{ flexGrow: 1 }}>
      <ConditionalDisplay display={Boolean(limits) || !loading.isLoading}>
        <Loaded {...loading} data={limits}>
          {(found) => (
            <View style={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(12) }}>
              <Gauges {...found} />
              <Buttons.Secondary
                label={t('screens.transferCeilings.modifyCeilings')}
                withoutSpacing
                onPress={() => navigate('UPDATE_TRANSFER_LIMIT_TYPEFORM')}
                style={{ marginTop: scaleUsingHeight(12) }}
              />
              {transferButton && (
                <Buttons.Primary
                  label={t('screens.transferCeilings.newTransfer')}
                  withoutSpacing
                  noMargin
                  onPress={() => openTransfers('MODAL_TRANSFER_CREATE')}
                />
              )}
            </View>
          )}
        </Loaded>
      </ConditionalDisplay>
    </ScrollView>
  );
}

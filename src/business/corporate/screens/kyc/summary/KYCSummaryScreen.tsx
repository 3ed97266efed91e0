/*
 * Shows how far each step towards the account has come and sends the user to the next one. The
 * statuses come from the lifecycle in the store, which `useFetchCorporateLifecycle` brings up to
 * date and can fetch again. Content is displayed only once neither the lifecycle nor the accounts
 * are loading; then it is either the list or an error with a retry. `getNextStep` alone decides
 * where a press leads, for the list and the button alike.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { isFetchingAccounts } from '@/business/bank/accounts/accountsSelectors';
import { EnumHomePageCTAStatus } from '@/business/corporate/corporateConstants';
import { selectCorporate, selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { useFetchCorporateLifecycle } from '@/business/corporate/screens/kyc/hooks/useFetchCorporateLifecycle';
import { useFirebaseLogOpening } from '@/core/analytics/useFirebaseLogOpening';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { Typography } from '@/design-system/components/typography/Typography';
import { GenericError } from '@/ui/block/GenericError';
import { Account } from '@/ui/icons/Account';
import { Card } from '@/ui/icons/Card';
import { Corporate } from '@/ui/icons/Corporate';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { PageHeading } from '@/ui/pages/PageHeading';
import { SmallLogo } from '@/ui/pictures/SmallLogo';
import { getNextStep } from './getNextStep';
import { KycSummaryStep } from './KycSummaryStep';

/**
 * In the order in which `getNextStep` goes through them. `as const` keeps the names literal, so
 * that each can index the statuses. `activity` is left out when the lifecycle has no status for
 * it: the rows are then company, identity and card, and the lines between them follow the filtered
 * order.
 */
const STEPS = [
  { name: 'company', icon: Corporate },
  { name: 'activity', icon: Corporate },
  { name: 'identity', icon: Account },
  { name: 'card', icon: Card },
] as const;

/**
 * With one of these as the next action, the button offers more information instead of saying to
 * continue. Typed as plain strings so that `includes` accepts whatever the action is.
 */
const WITH_INFORMATION: string[] = [
  EnumHomePageCTAStatus.INFORMATIONS_REQUESTED,
  EnumHomePageCTAStatus.UNDER_REVIEW,
];

/** The steps on the way to an account, where each stands, and one button that leads to the next. */
export function KYCSummaryScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  useFirebaseLogOpening('registration_checklist_open');
  const [reload, { isLoading, error }] = useFetchCorporateLifecycle();
  const areAccountsLoading = useSelector(isFetchingAccounts);
  const lifecycle = useSelector(selectCorporateLifecycle);
  const corporate = useSelector(selectCorporate);

  function openNextStep() {
    const next = getNextStep(lifecycle, corporate);
    if (next) navigation.navigate(...next);
  }

  // After a failed fetch the store may still hold an older lifecycle. It is set aside, so the user
  // gets the error and a retry rather than statuses that may be out of date. A lifecycle without
  // statuses ends up there too.
  const statuses = error ? undefined : lifecycle?.KYCStepStatus;
  return (
    <ConditionalDisplay display={!isLoading && !areAccountsLoading}>
      {statuses ? (
        <View style={{ flex: 1, padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}>
          <View style={{ alignItems: 'center', gap: scaleUsingHeight(4) }}>
            <SmallLogo size={scaleUsingWidth(64)} />
            <PageHeading text={t('screens.kyc.summary.header.title')} />
            <Typography.Text
              text={t('screens.kyc.summary.header.desc')}
              family="MUKTA_REGULAR"
              weight="H4"
              centered
              style={{ lineHeight: scaleUsingWidth(22) }}
            />
          </View>
          <ScrollView style={{ flex: 1 }}>
            {/* For a finger only: the button says what a press does. */}
            <Pressable onPress={openNextStep} accessible={false} tabIndex={-1}>
              <WhiteRoundedContainer
                radius={16}
                shadowed
                withDefaultPadding={false}
                containerStyle={{ padding: scaleUsingWidth(4) }}
              >
                {STEPS.filter(({ name }) => name !== 'activity' || statuses.activity).map(
                  ({ name, icon: Icon }, index) => (
                    <KycSummaryStep
                      key={name}
                      name={name}
                      status={statuses[name]}
                      icon={<Icon size={26} color={THEME.info[800]} />}
                      containerStyle={index > 0 && { borderTopWidth: 1, borderTopColor: THEME.info[100] }}
                    />
                  ),
                )}
              </WhiteRoundedContainer>
            </Pressable>
          </ScrollView>
          <Buttons.Primary
            label={t(
              WITH_INFORMATION.includes(lifecycle?.nextAction ?? '')
                ? 'common.moreInformations'
                : 'common.continue',
            )}
            withoutSpacing
            noMargin
            onPress={openNextStep}
          />
        </View>
      ) : (
        <View style={{ flex: 1, justifyContent: 'center', padding: scaleUsingWidth(16) }}>
          <GenericError onRefreshPress={reload} />
        </View>
      )}
    </ConditionalDisplay>
  );
}

/*
 * Confirms that a bank account was added and leads the customer on. Outside onboarding the button
 * shows the account; during onboarding it makes the account active, opens the app's entry and
 * hands the payload to the sign-in handler. Going back during onboarding takes that same path, so
 * both ways out end alike.
 */
import { useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { setActiveAccount } from '@/business/bank/accounts/accountsActions';
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import { useIsInOnboardingContext } from '@/business/bank/accounts/hooks/useIsInOnboardingContext';
import { useHandleSignin } from '@/business/user/hooks/useHandleSignin';
import { useHandleSigninPayload } from '@/business/user/hooks/useHandleSigninPayload';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { SuccessStep } from './SuccessStep';
import { useShowAccount } from './useShowAccount';

/** A bank has been added. */
export function AccountCreationSucceedScreen() {
  // The id is that of the added account; the logo may be missing, in which case no picture is
  // shown.
  const { id, logo } = useRoute<ScreenProps<'AGGREGATED_ACCOUNT_CREATION_SUCCEED'>['route']>().params;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isInOnboarding = useIsInOnboardingContext();
  const showAccount = useShowAccount();
  const handleSignin = useHandleSignin();
  const payload = useHandleSigninPayload();

  function resumeSignIn() {
    // Comes before the check, so the account becomes active even when there is no user to sign in.
    dispatch(setActiveAccount({ accountId: id }));
    // Without a user the customer stays on this screen, because neither the navigation nor the
    // sign-in runs.
    if (!payload.user) return;
    // At once: the way in may wait for the phone, and a second press would start it again.
    navigationRef.navigate('APP');
    handleSignin(payload);
  }

  // Android's button would lead back to the connector, ready for the same bank.
  useNoWayBack({ isLoading: isInOnboarding, isRunning: () => true }, resumeSignIn);

  const buttonText = isInOnboarding ? 'continueCTA' : 'buttonCTA';
  return (
    <SuccessStep
      picture={
        logo && <AccountBadge providerUri={logo} overrideBadgeStatus="success" size={scaleUsingWidth(80)} />
      }
      title={t('screens.addAggregatedAccount.accountCreationSucceed.title')}
      text={t('screens.addAggregatedAccount.accountCreationSucceed.info')}
      button={{
        label: t(`screens.addAggregatedAccount.accountCreationSucceed.${buttonText}`),
        onPress: () => (isInOnboarding ? resumeSignIn() : showAccount(id)),
      }}
    />
  );
}

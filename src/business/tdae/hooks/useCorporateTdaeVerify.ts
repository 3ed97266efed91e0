import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { EnumTdaeStepStatus } from '@/business/corporate/corporateConstants';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { fetchCorporateTdaeVerifyInfo } from '@/business/tdae/tdaeActions';
import { TDAEEligibilityState } from '@/business/tdae/tdaeConstants';
import { tdaeNavigateTo } from '@/business/tdae/tdaeNavigateTo';
import type { TdaeVerifyResult } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';

export type VerifyOptions = {
  /** Closes the modal from which the check was asked for, once there is an answer. */
  goBack?: boolean;
};

/** Asks the agency whether the company may let us declare, and leads to what comes next. */
export function useCorporateTdaeVerify({ goBack = false }: VerifyOptions = {}) {
  const navigation = useNavigation<Navigation>();
  const { getState } = useStore<Parameters<typeof selectCorporateLifecycle>[0]>();
  const { handleTdaeError } = useTdaeHandleError();

  function handleNavigation(answer: TdaeVerifyResult) {
    switch (answer && 'eligibility' in answer && answer.eligibility) {
      case TDAEEligibilityState.Eligible: {
        // Read only now: the customer may have been identified a moment ago.
        const step = selectCorporateLifecycle(getState())?.services?.tdae;
        if (step === EnumTdaeStepStatus.DONE) navigation.navigate('MODAL_TDAE_AUTHORIZATION_REQUEST');
        else navigation.navigate('TDAE_LIFECYCLE');
        break;
      }
      case TDAEEligibilityState.NotEligible:
        tdaeNavigateTo.mandateErrorModal();
        break;
      case TDAEEligibilityState.Waiting:
        tdaeNavigateTo.unknownAccountErrorModal();
        break;
      default:
        handleTdaeError();
    }
  }

  return useAsync<[], TdaeVerifyResult>(fetchCorporateTdaeVerifyInfo, {
    leadsOn: true,
    onSuccess(answer) {
      if (goBack) navigation.goBack();
      handleNavigation(answer);
    },
  });
}

import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { useTdaeOrder } from '@/business/tdae/hooks/useTdaeOrder';
import { postTdaeMandate } from '@/business/tdae/tdaeActions';
import type { TdaeMandateResult } from '@/business/tdae/tdaeTypes';

/** Lets us declare for the company. The confirmation takes the place of the modal that asked for it. */
export function usePostTdaeMandate() {
  const navigation = useNavigation<Navigation>();
  const { handleTdaeError } = useTdaeHandleError();
  return useTdaeOrder<[], TdaeMandateResult>(postTdaeMandate, {
    onSuccess(result) {
      if (result instanceof Error) handleTdaeError(result);
      else navigation.replace('MODAL_TDAE_AUTHORIZATION_APPROVED');
    },
    onError: handleTdaeError,
  });
}

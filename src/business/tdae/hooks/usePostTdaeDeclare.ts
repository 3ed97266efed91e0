/*
 * Sends the record through `useTdaeOrder`, so the screen can't be left before the answer.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTdaeOrder } from '@/business/tdae/hooks/useTdaeOrder';
import { postTdaeDeclare } from '@/business/tdae/tdaeActions';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
/** Declares a period, and then shows it in place of the funnel. */
export function usePostTdaeDeclare(tdaeRecord: TdaeRecord) {
  const navigation = useNavigation<Navigation>();
  const [postDeclare, order] = useTdaeOrder(() => postTdaeDeclare(tdaeRecord), {
    // `popTo` goes back to the details if they are in the stack and otherwise puts them in place
    // of this screen.
    onSuccess: () => navigation.popTo('TDAE_DECLARATION_DETAILS', { tdaeRecord }),
  });
  return { postDeclare, isLoadingPostDeclare: order.isLoading };
}

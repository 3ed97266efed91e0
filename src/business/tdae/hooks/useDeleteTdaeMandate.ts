/*
 * Runs the deletion through `useTdaeOrder`, which bars the way back while it is under way. Either
 * outcome closes the modal first and raises its message afterwards: an alert of success, or what
 * `handleTdaeError` makes of the failure.
 */
import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { useTdaeOrder } from '@/business/tdae/hooks/useTdaeOrder';
import { deleteTdaeMandate } from '@/business/tdae/tdaeActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { t } from '@/core/texts/I18n';

const GROUP = 'screens.services.urssaf.cancelTdaeMandate.flash.success';

/** Ends the mandate by which we declare for the company, and closes the modal that asked for it. */
export function useDeleteTdaeMandate() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { handleTdaeError } = useTdaeHandleError();
  return useTdaeOrder(deleteTdaeMandate, {
    onSuccess() {
      navigation.goBack();
      // Looked up only on success; the keys are `GROUP` followed by `.title` and `.text`.
      const texts = { title: t(`${GROUP}.title`), message: t(`${GROUP}.text`) };
      dispatch(setAlertMessage({ ...texts, type: EnumTypeAlert.Success }));
    },
    onError(error) {
      navigation.goBack();
      handleTdaeError(error);
    },
  });
}

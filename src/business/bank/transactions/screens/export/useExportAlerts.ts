/*
 * Gives an export form its success and error handlers, each of which puts a translated alert in
 * the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useTranslation } from '@/core/texts/I18n';

/** What both screens do once an export is asked for. */
export function useExportAlerts() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  return {
    /** The e-mail is on its way. */
    onSent() {
      // The alert lives in the store and not in this screen, so it doesn't depend on the screen
      // that is being left.
      navigation.goBack();
      const title = t('screens.bankExport.alert.success.content');
      dispatch(setAlertMessage({ type: EnumTypeAlert.Success, title }));
    },
    // Doesn't navigate, so the customer can try again from the same screen.
    onError() {
      const title = t('screens.bankExport.alert.error.title');
      const message = t('screens.bankExport.alert.error.content');
      dispatch(setAlertMessage({ type: EnumTypeAlert.Error, title, message }));
    },
  };
}

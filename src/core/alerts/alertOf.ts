import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorText } from '@/core/errors/getErrorText';
import type { TextKey } from '@/core/texts/I18n';

/** The action that tells the user of an error. */
export const alertOf = (error: unknown, fallbackKey: TextKey = 'errors.front.load_data_failed') =>
  setAlertMessage({ title: getErrorText(error, fallbackKey), type: EnumTypeAlert.Error });

/*
 * Turns a failure into what the user sees, by looking its code up in a table of modal openers. A
 * code in the table opens its modal at once and gives undefined; any other gives an alert action,
 * which shows nothing until the caller dispatches it.
 */
import { TdaeErrorTypes } from '@/business/tdae/tdaeConstants';
import { tdaeNavigateTo } from '@/business/tdae/tdaeNavigateTo';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorCode } from '@/core/errors/getErrorCode';
import { t } from '@/core/texts/I18n';

const EXPLANATIONS: Record<string, (() => void) | undefined> = {
  [TdaeErrorTypes.TDAE_MANDATE_ALREADY_CANCELLED]: tdaeNavigateTo.mandateAlreadyCancelledErrorModal,
  [TdaeErrorTypes.TDAE_UNKNOWN_ACCOUNT]: tdaeNavigateTo.cancelUnknownAccountErrorModal,
  [TdaeErrorTypes.TDAE_UNKNOWN_MANDATE]: tdaeNavigateTo.unknownMandateErrorModal,
};

/** Opens the modal that explains a failure of the declaration service. For one without a modal it gives the alert. */
export function explainTdaeError(error?: unknown) {
  // A missing code becomes the key "undefined", which has no entry, so it ends in the alert.
  const explain = EXPLANATIONS[String(getErrorCode(error))];
  if (explain) {
    explain();
    return undefined;
  }
  const title = t('screens.services.urssaf.errorAlert.title');
  const message = t('screens.services.urssaf.errorAlert.content');
  return setAlertMessage({ title, message, type: EnumTypeAlert.Error });
}

/*
 * Turns a failure of the connector into a report and a screen for the customer. It first works out
 * which bank is concerned, the account's own for a renewal and the chosen one otherwise, and uses
 * that bank for reports and modals alike. The events ref is shared with the caller: what it holds
 * when a report is made goes into that report.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation, ScreenProps } from '@/app/routes/records';
import { selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';
import {
  selectAggregationSelectedProvider,
  selectProviderById,
} from '@/business/bank/accounts/aggregationSelectors';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { CustomError } from '@/core/errors/CustomError';
import { useTranslation } from '@/core/texts/I18n';
import { type ConnectorEvent, getFailureModal } from './connectorEvents';

export type ConnectorParams = NonNullable<ScreenProps<'AGGREGATED_WIDGET'>['route']['params']>;

/** Reports the failures of a connection, and explains them to the customer. */
export function useConnectorFailures(params: ConnectorParams) {
  const { type, accountId } = params;
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const account = useSelector(selectAccountById(accountId));
  const bankOfAccount = useSelector(selectProviderById(account?.providerId));
  const chosenBank = useSelector(selectAggregationSelectedProvider);
  const bank = type === EnumWidgetType.EditCredentials ? bankOfAccount : chosenBank;
  /** What led to a failure, for its report. */
  const events = useRef<ConnectorEvent[]>([]);

  // Makes the error without throwing it, so the caller carries on; details come last and win over
  // a field of the same name.
  const report = (overrideName: string, details?: object) =>
    new CustomError({
      overrideName,
      data: { ...params, provider: bank, logs: JSON.stringify(events.current), ...details },
    });

  /** The name holds what the bank has to say, if that is where it failed. */
  function fail(name: string) {
    // A name with "AUTH_FAILED" in it gives MODAL_TAVIX_FAILED, through the "FAILED" it contains;
    // one without a known word gives undefined.
    const modal = getFailureModal(name);
    // Here replace takes the connector off the stack, while navigate leaves it under the technical
    // error, so going back returns to it.
    if (modal) navigation.replace(modal, { name: bank?.name, logo: bank?.logoUrl });
    else navigation.navigate('MODAL_TECHNICAL_ERROR');
    report(`[TAVIX] onMessage callback - ${name}`);
  }

  const showUnknownError = () =>
    dispatch(setAlertMessage({ title: t('errors.front.unknown_error'), type: EnumTypeAlert.Error }));

  return { bank, events, report, fail, showUnknownError };
}

export type ConnectorFailures = ReturnType<typeof useConnectorFailures>;

/** What the connector's page reports. It may tell more, which is not for us. */
export type ConnectorEvent = {
  eventName: string;
  event_status?: string;
  connection_id?: string;
  queue_id?: string;
};

export const SYNC_STARTED = 'synchronization_start';
/** The page is done with the first one when it adds a bank, with the second one when it renews a connection. */
export const CONSENT_GIVEN = 'consent_for_accounts_success';
export const SYNC_DONE = 'synchronization_success';

const PROGRESS = [SYNC_STARTED, CONSENT_GIVEN, SYNC_DONE, 'challenge_enter', 'accounts_enter'];
const FAILURES = ['consent_for_accounts_failure', 'consent_submit_error', 'synchronization_error'];
const TECHNICAL = ['redirect_to', 'contentDimensions'];

export const isProgress = ({ eventName }: ConnectorEvent) => PROGRESS.includes(eventName);
export const isFailure = ({ eventName }: ConnectorEvent) => FAILURES.includes(eventName);
export const isTechnical = ({ eventName }: ConnectorEvent) => TECHNICAL.includes(eventName);

export function readConnectorEvent(message: string): ConnectorEvent | undefined {
  try {
    const { eventName, event_status, connection_id, queue_id } = JSON.parse(message);
    return eventName ? { eventName: String(eventName), event_status, connection_id, queue_id } : undefined;
  } catch {
    return undefined;
  }
}

/** The modals that explain a failure. "FAILED" is also part of longer words, such as "AUTH_FAILED". */
const MODALS = {
  FAILED: 'MODAL_TAVIX_FAILED',
  USER_ACTION_REQUIRED: 'MODAL_TAVIX_USER_ACTION_REQUIRED',
  PASSWORD_CHANGE_REQUIRED: 'MODAL_TAVIX_PASSWORD_CHANGE_REQUIRED',
  TOO_MANY_ATTEMPTS: 'MODAL_TAVIX_TOO_MANY_ATTEMPTS',
  SERVICE_UNAVAILABLE: 'MODAL_TAVIX_SERVICE_UNAVAILABLE',
} as const;

/** Nothing for a failure that says nothing of the bank. */
export function getFailureModal(failure: string) {
  const word = (Object.keys(MODALS) as (keyof typeof MODALS)[]).find((status) => failure.includes(status));
  return word && MODALS[word];
}

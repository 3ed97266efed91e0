/*
 * Serves the page on which a user connects accounts at another bank, with buttons that play each
 * way such a visit can end. The server checks the query and fills in the bank's name; the script
 * in the page then reads the ids and the mode from its own address. Most buttons post a message to
 * the page's window, from where a listener hands it to the parent frame as JSON, while the others
 * send the parent to the return link.
 */
import { oneOf, optional, text } from '../../checks';
import { options } from '../../controls';
import { html, sendPage, TELL_ADDRESS } from '../../html';
import type { Service } from '../../service';
import { defineState } from '../../world';
import { findProvider } from './providers';

/**
 * `isSilent` is read each time the page is served, so that a change shows on the next load.
 * `accounts` is a string because it is compared with the options of a form.
 */
export const connector = defineState('connector', () => ({
  isSilent: false,
  isNextSyncEmpty: false,
  accounts: '2',
}));

/**
 * Sent as the `eventName` of the message, with one of the statuses below or none.
 */
const FAILURES = ['consent_for_accounts_failure', 'consent_submit_error', 'synchronization_error'];
const STATUSES = [
  'AUTH_FAILED',
  'USER_ACTION_REQUIRED',
  'PASSWORD_CHANGE_REQUIRED',
  'TOO_MANY_ATTEMPTS',
  'SERVICE_UNAVAILABLE',
];

/**
 * The handlers call functions that `SCRIPT` defines, so the two are served together or not at all.
 * An empty status becomes `undefined`, which `JSON.stringify` then leaves out of the message to
 * the parent.
 */
const BUTTONS = html`<p><button onclick="connect()">Connecter</button></p>
<p><select id="failureName">${options(FAILURES)}</select>
<select id="failureStatus"><option value="">sans statut</option>${options(STATUSES)}</select>
<button onclick="post(failureName.value, { event_status: failureStatus.value || undefined })">Échouer</button></p>
<p><button onclick="post(DONE)">Terminer sans connexion</button>
<button onclick="window.postMessage('Bonjour', '*')">Envoyer un texte</button>
<button onclick="post('synchronization_start', IDS)">Commencer sans finir</button></p>
<p>Revenir par le lien :
<button onclick="leave('success', IDS)">avec succès</button>
<button onclick="leave('error', IDS)">avec un refus</button>
<button onclick="leave('success', { connection_id: IDS.connection_id })">sans synchronisation</button></p>`;

// The page reports to its own window, where an application on a phone listens. In a browser nobody can from outside the
// frame, so that the page passes its messages on.
const SCRIPT = html`<script>
const QUERY = new URLSearchParams(location.search);
const IDS = { connection_id: QUERY.get('connection_id'), queue_id: QUERY.get('queue_id') };
const IS_ADDING = QUERY.get('mode') === 'add';
const DONE = IS_ADDING ? 'consent_for_accounts_success' : 'synchronization_success';

window.addEventListener('message', ({ data }) => {
  if (window.parent !== window) window.parent.postMessage(JSON.stringify(data), '*');
});
const post = (eventName, fields) => window.postMessage({ eventName, ...fields }, '*');

function connect() {
  const { connection_id } = IDS;
  post('bank_login_credential_enter');
  post('synchronization_start', IDS);
  post('synchronization_success', { connection_id });
  if (!IS_ADDING) return;
  post('accounts_enter');
  post('consent_for_accounts_success', { connection_id });
}

// The link comes unencoded and may hold a "#", so that it's the whole rest of the address.
function leave(result, ids) {
  const answer = { result, status: result, connection_id: '', queue_id: '', channel_definition_id: '1', account_id: '' };
  const [, link] = location.href.split('redirect_uri=');
  window.parent.location.href = link + '?' + new URLSearchParams({ ...answer, ...ids });
}

// Again and again, as an application on a phone begins to listen a little later.
setInterval(post, 2000, 'contentDimensions');
post('contentDimensions');
</script>`;

/** The page of the company that connects accounts at other banks. */
export function addConnectorPage(service: Service): void {
  // Of these the server itself uses `provider_id` alone. The rest are checked here for the script:
  // `mode=add` makes `connect()` go on to the consent for accounts, whereas `edit` ends it with
  // the synchronisation.
  const query = {
    mode: oneOf('add', 'edit'),
    provider_id: text,
    connection_id: text,
    queue_id: text,
    redirect_uri: optional(text),
  };
  service.get('/', { token: 'refused', query }, ({ query: { provider_id }, reply }) => {
    // An unknown bank is refused before any page is sent. A branch shows its own name in the
    // heading, but the title keeps that of the bank.
    const { name, branchName } = findProvider(provider_id);
    return sendPage(
      reply,
      name,
      html`<h1>${branchName ?? name}</h1>
${TELL_ADDRESS}
${connector().isSilent ? undefined : [BUTTONS, SCRIPT]}`,
    );
  });
}

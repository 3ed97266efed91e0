/*
 * Adds a control panel that picks the list of banks on offer and sets how the connector behaves.
 * Its actions write straight into the shared states `bankList` and `connector`, from which the
 * form also takes its present values.
 */
import { addControl, button, checkbox, select } from '../../controls';
import { html } from '../../html';
import { refuse } from '../../refuse';
import { connector } from './connectorPage';
import { BANK_LISTS, bankList } from './providers';

/**
 * Asks for own keys, so that an inherited name such as `toString` doesn't pass as a list.
 */
const isListName = (name: string): name is keyof typeof BANK_LISTS => Object.hasOwn(BANK_LISTS, name);

addControl({
  title: 'Other banks',
  render: () => html`${button(
    'set-bank-list',
    'Set',
    {},
    html`Banks to choose from: ${select('name', Object.keys(BANK_LISTS), bankList().name)}`,
  )}<br>
${button(
  'set-connector',
  'Set',
  {},
  html`Connector: ${checkbox('isSilent', 'its page says nothing', connector().isSilent)}
${checkbox('isNextSyncEmpty', 'the next synchronisation brings no account', connector().isNextSyncEmpty)}
Accounts of a new connection: ${select('accounts', ['2', '1'], connector().accounts)}`,
)}`,
  actions: {
    'set-bank-list': ({ name }) => {
      // A refusal throws before the assignment, which leaves the former list in place.
      bankList().name = isListName(name) ? name : refuse(400, 'wrong_type', 'name');
    },
    'set-connector': ({ isSilent, isNextSyncEmpty, accounts = connector().accounts }) =>
      void Object.assign(connector(), { isSilent: !!isSilent, isNextSyncEmpty: !!isNextSyncEmpty, accounts }),
  },
});

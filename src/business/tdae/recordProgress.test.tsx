/*
 * Checks how a record's status and charges turn into timeline steps, an archive label and a
 * completed flag, and which screen opens the way to a debit. Both tables run one test per row, and
 * the partial objects are cast to the full types because only the listed fields are given.
 */
import { render, screen } from '@testing-library/react-native';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { getFirstPaymentStep } from '@/business/tdae/getFirstPaymentStep';
import { TdaeTimeline } from '@/business/tdae/screens/home/TdaeTimeline';
import type { TDAERecordStatus } from '@/business/tdae/tdaeConstants';
import { getStatusTranslation, isDeclarationCompleted } from '@/business/tdae/tdaeRecordStatus';
import type { TdaeMandate, TdaeRecord } from '@/business/tdae/tdaeTypes';

/**
 * The current step carries no number, while the later ones are preceded by theirs. That is why '2'
 * vanishes from the rows with the status 'Declared'.
 */
const TO_DECLARE = [
  'Déclarer mon chiffre d’affaires',
  '2',
  'Autoriser le prélèvement',
  '3',
  'Prélèvement à venir',
];

// Charges of 0 and unknown charges must stay apart: 0 leaves nothing to debit and completes the
// declaration, whereas undefined keeps the debit steps open.
test.each<[TDAERecordStatus, number | undefined, string[], archived: string, isCompleted: boolean]>([
  ['NotOpen', undefined, TO_DECLARE, '', false],
  ['NotDeclared', undefined, TO_DECLARE, 'Déclaration non effectuée', false],
  [
    'Declared',
    312.5,
    ['Déclaré', 'Autoriser le prélèvement', '3', 'Prélèvement à venir'],
    'Prélèvement non autorisé',
    false,
  ],
  [
    'Declared',
    undefined,
    ['Déclaré', 'Autoriser le prélèvement', '3', 'Prélèvement à venir'],
    'Prélèvement non autorisé',
    false,
  ],
  ['Declared', 0, ['Déclaré'], 'Déclaré', true],
  ['Paid', 312.5, ['Déclaré', 'Prélèvement autorisé', 'Prélèvement à venir le 31/01/2020'], 'Prélevé', true],
])(
  '"%s" with charges of %s shows %j, and "%s" once archived',
  (status, totalAmount, steps, archived, isCompleted) => {
    const record = { status, totalAmount, endDate: '2020-01-31', state: 'InProgress' } as TdaeRecord;
    render(<TdaeTimeline tdaeRecord={record} />);
    // The pattern matches each text that isn't empty, so a surplus, missing or misplaced text
    // fails the comparison.
    expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(steps);
    expect(getStatusTranslation({ ...record, state: 'Archived' })).toBe(archived);
    expect(isDeclarationCompleted(record)).toBe(isCompleted);
  },
);

// Mandates count before accounts: one mandate is taken even with two accounts, and two lead to a
// choice. Without a mandate, the number of accounts decides between linking, using the only one
// and choosing.
test.each([
  [0, 0, 'TDAE_DECLARATION_FUNNEL_LINK_ACCOUNT', {}],
  [0, 1, 'TDAE_DECLARATION_FUNNEL_ADD_RIB', { account: { id: '1' } }],
  [0, 2, 'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION', {}],
  [1, 2, 'TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED', { mandate: { rum: '1' } }],
  [2, 0, 'TDAE_DECLARATION_FUNNEL_RIB_SELECTION', {}],
])(
  'with %i mandates and %i accounts the way to a debit begins with %s',
  (mandateCount, accountCount, step, given) => {
    // Cutting the fixed lists gives the wanted counts: a count of 1 keeps only the entry '1',
    // which the expected params name.
    const mandates = [{ rum: '1' }, { rum: '2' }].slice(0, mandateCount) as TdaeMandate[];
    const accounts = [{ id: '1' }, { id: '2' }].slice(0, accountCount) as BankAccount[];
    expect(getFirstPaymentStep({ sortKey: 'T1', mandates, accounts })).toEqual({
      screen: step,
      params: { sortKey: 'T1', ...given },
    });
  },
);

/*
 * Keeps the people and firms to whom an account can send money, and lets users list, rename,
 * delete and add them. A beneficiary belongs to one account, and access goes through findAccount
 * first, so other companies' entries cannot be reached. Bank and address are not stored but worked
 * out from the IBAN for each reply. Creation is registered by a function of its own and runs
 * through carryOutOnce, while renaming and deleting take effect at once.
 */
import { randomUUID } from 'node:crypto';
import { boolean, optional, record, text } from '../../checks';
import type { User } from '../../personas';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { defineState } from '../../world';
import { findAccount, findOwnAccount } from './bankWorld';
import { carryOutOnce } from './carryOutOnce';
import { checkIban } from './checkIban';
import { makeIban } from './iban';

export interface Beneficiary {
  id: string;
  accountId: string;
  name: string;
  iban: string;
  bic?: string;
  /** Closed since it was saved: transfers to it are refused. */
  isClosed?: boolean;
}

/**
 * Shared by three companies, so ids and accounts are added only when the state is made.
 */
const SAVED: Omit<Beneficiary, 'id' | 'accountId'>[] = [
  { name: 'Hélène Ménard', iban: makeIban('99902', '00417', '30011245'), bic: 'QVTSFRPPXXX' },
  { name: 'Papeterie du Marché', iban: makeIban('99905', '00023', '40250018'), bic: 'QVTSFRPPXXX' },
  { name: 'werkstatt', iban: 'DE89370400440532013000' },
  { name: 'Garage Fermé', iban: makeIban('99903', '00150', '50077123'), isClosed: true },
];

const TRADES = ['Boulangerie', 'Menuiserie', 'Imprimerie', 'Librairie', 'Épicerie', 'Plomberie'];
/**
 * Six trades and eight names pair up in a cycle of 24, after which only the number at the end
 * tells entries apart: index 0 gives Boulangerie Aubépine 1, index 24 gives Boulangerie Aubépine
 * 25.
 */
const NAMES = ['Aubépine', 'Bruyère', 'Châtaignier', 'Églantine', 'Fougère', 'Genêt', 'Hêtre', 'Lavande'];

/** More than anybody scrolls through. */
const MANY: typeof SAVED = Array.from({ length: 300 }, (_, index) => ({
  name: `${TRADES[index % TRADES.length]} ${NAMES[index % NAMES.length]} ${index + 1}`,
  iban: makeIban('99902', '00417', String(60_000_000 + index)),
  bic: 'QVTSFRPPXXX',
}));

/**
 * Each key must be a company that has an internal account among the seeds; otherwise the lookup
 * below finds nothing and reading its id throws.
 */
const SEEDS = { camille: SAVED, sacha: SAVED, elise: SAVED, karim: MANY };

const beneficiaries = defineState('beneficiaries', (): Beneficiary[] =>
  Object.entries(SEEDS).flatMap(([name, seeds]) => {
    const accountId = findOwnAccount(`corporate-${name}`)!.id;
    // The spread copies each entry, so renaming one for camille leaves sacha's as it was. The ids
    // count from 1 within a company, as in beneficiary-sacha-1.
    return seeds.map((saved, index) => ({ ...saved, id: `beneficiary-${name}-${index + 1}`, accountId }));
  }),
);

export function findBeneficiary(
  user: User,
  { accountId, id }: { accountId: string; id: string },
): Beneficiary {
  // Called for its refusal alone: it answers 404 when the account is not the user's, before any
  // beneficiary is looked up.
  findAccount(user, accountId);
  // The id must belong to this very account; one from another account of the same company is not
  // found either.
  const found = beneficiaries().find((each) => each.id === id && each.accountId === accountId);
  return found ?? refuse(404, 'beneficiary_not_found', id);
}

/**
 * The closed mark is left out, so the application cannot tell from the list that transfers will be
 * refused.
 */
function toReply({ id, name, iban, bic }: Beneficiary) {
  const { bank, address, zip, city, country } = checkIban(iban);
  return {
    id,
    creditor: { lastName: name },
    creditorAccount: { iban, bank, address, zipCode: zip, city, country },
    creditorAgent: { bicFi: bic },
  };
}

export function addBeneficiaries(service: Service): void {
  service.get('/accounts/:accountId/beneficiaries', {}, ({ params, user }) => {
    const { id } = findAccount(user, params.accountId);
    return {
      data: beneficiaries()
        .filter(({ accountId }) => accountId === id)
        .map(toReply),
    };
  });

  service.get('/accounts/rib/validate/:iban', {}, ({ params }) => checkIban(params.iban));

  service.patch(
    '/accounts/:accountId/beneficiaries/:id',
    { body: { creditor: record({ lastName: text }) } },
    ({ params, body, user }) => {
      // This is the stored object and not a copy, so setting its name is all the saving there is.
      const beneficiary = findBeneficiary(user, params);
      beneficiary.name = body.creditor.lastName;
      return toReply(beneficiary);
    },
  );

  service.delete('/accounts/:accountId/beneficiaries/:id', {}, ({ params, user }) => {
    // An unknown id is refused inside findBeneficiary, so the splice never gets the -1 that would
    // delete the last entry.
    beneficiaries().splice(beneficiaries().indexOf(findBeneficiary(user, params)), 1);
  });
}

const NEW_BENEFICIARY = {
  deviceName: optional(text),
  actionId: optional(text),
  creditorAgent: record({ bicFi: optional(text) }),
  creditor: record({ lastName: text, isMyAccount: boolean }),
  creditorAccount: record({ iban: text }),
};

/** Beneficiaries are created through the second version of the bank service alone. */
export function addBeneficiaryCreation(service: Service): void {
  service.post('/accounts/:accountId/beneficiaries', { body: NEW_BENEFICIARY }, ({ params, body, user }) => {
    const { id: accountId } = findAccount(user, params.accountId);
    const name = body.creditor.lastName;
    const { iban } = body.creditorAccount;
    const bic = body.creditorAgent.bicFi;
    // The result is not needed here. The call stands before the signing data so that an IBAN it
    // throws on never reaches carryOutOnce.
    checkIban(iban);
    // This is what the user signs. A missing or empty BIC leaves no key behind at all.
    const signData = { type: 'addBeneficiary', beneficiaryName: name, iban, ...(bic && { bic }) };
    // The entry is made inside the callback, so nothing is saved unless carryOutOnce runs it. Its
    // IBAN is stored in capitals, however it was typed.
    return carryOutOnce(user, body, signData, () => {
      const beneficiary = { id: randomUUID(), accountId, name, iban: iban.toUpperCase(), bic };
      beneficiaries().push(beneficiary);
      return { result: toReply(beneficiary) };
    });
  });
}

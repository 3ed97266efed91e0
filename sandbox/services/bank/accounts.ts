/*
 * Serves the bank accounts of the signed-in user's company: reading, opening, changing and
 * deleting them, their limits and two PDF papers. Accounts are looked up through bankWorld, which
 * answers 404 for another company's account, and the routes then change the stored object itself.
 * Whatever returns an account passes it through accountToReply, which keeps the internal fields
 * back. Opening an account also orders a card and moves the company's onboarding on.
 */
import { anything, boolean, oneOf, optional, record, text } from '../../checks';
import { fileAddress, storeFile } from '../../files';
import { writePdf } from '../../pdf';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { findCompany, setStep } from '../corporate/companies';
import { makeOwnAccount, OWN_BANK } from './accountSeeds';
import {
  type Account,
  accounts,
  accountsOf,
  cards,
  findAccount,
  findOwnAccount,
  issueCard,
  nextAccountNumber,
} from './bankWorld';

const ACCEPTED = record({ isAccepted: boolean });

/** The whole account comes back with a change; of the rest only the types that the application must not spoil count. */
const CHANGED_ACCOUNT = {
  id: text,
  source: oneOf('internal', 'external'),
  name: text,
  iban: optional(text),
  type: optional(oneOf('professional', 'individual')),
  termsOfUse: optional(record({ zelto: ACCEPTED, lemonway: ACCEPTED })),
  pinCode: optional(text),
  status: optional(text),
  balance: optional(anything),
  createdAt: text,
  providerId: optional(text),
  connectionId: optional(text),
  isUnderInvest: optional(boolean),
  blockedStatus: optional(record({ cardPayment: boolean, outboundPayment: boolean })),
  firstTransactionDate: optional(text),
  isCardPreordered: optional(boolean),
  featured: optional(boolean),
};

export function accountToReply(account: Account) {
  // The fields named here and not used again are the ones kept out of the reply, the PIN among
  // them; a new internal field of Account must be added, or it is sent. The balance becomes a text
  // with two decimals: 5600 is sent as 5600.00.
  const { corporateId, balance, limits, pinCode, syncsUntil, history, ...reply } = account;
  // While the time runs, RUNNING covers the stored status in the reply alone, so the stored one
  // shows again by itself once the time is over.
  const isSyncing = syncsUntil !== undefined && Date.now() < syncsUntil;
  return { ...reply, balance: balance.toFixed(2), ...(isSyncing && { status: 'RUNNING' }) };
}

/**
 * The PIN stays a text, so that leading zeros survive: 0042 is valid, 42 is not.
 */
function checkPinCode(pinCode: string): string {
  return /^\d{4}$/.test(pinCode) ? pinCode : refuse(400, 'wrong_type', 'pinCode');
}

/**
 * New cards are added at the end, so the last match is the newest. An account with a cancelled
 * card followed by an active one therefore counts as having an active card.
 */
const findCard = (account: Account) => cards().findLast(({ accountId }) => accountId === account.id);

export function addAccounts(service: Service): void {
  service.get('/accounts', {}, ({ user }) => ({ data: accountsOf(user.corporateId).map(accountToReply) }));

  service.get('/accounts/:accountId', {}, ({ params, user }) =>
    accountToReply(findAccount(user, params.accountId)),
  );

  service.get('/accounts/:accountId/limits', {}, ({ params, user }) => ({
    data: findAccount(user, params.accountId).limits ?? [],
  }));

  service.post('/accounts', { body: { source: oneOf('bankable'), pinCode: text } }, ({ body, user }) => {
    const pinCode = checkPinCode(body.pinCode);
    const { corporateId } = user;
    if (!corporateId) refuse(403, 'forbidden');
    // Opening twice gives back the first account: no second account or card is made, and the PIN
    // of the repeated request is not stored.
    let account = findOwnAccount(corporateId);
    if (!account) {
      account = { ...makeOwnAccount(corporateId, nextAccountNumber()), pinCode };
      accounts().push(account);
      issueCard(account);
      setStep(findCompany(corporateId), 'card', 'done');
    }
    return accountToReply(account);
  });

  // Of the body only name, type, terms of use and PIN are taken over; the other fields are checked
  // for their type and then ignored. A missing type or missing terms leave the stored value as it
  // is.
  service.patch('/accounts/:accountId', { body: CHANGED_ACCOUNT }, ({ params, body, user }) => {
    const account = findAccount(user, params.accountId);
    if (body.id !== account.id) refuse(400, 'wrong_id', 'id');
    account.name = body.name;
    account.type = body.type ?? account.type;
    account.termsOfUse = body.termsOfUse ?? account.termsOfUse;
    if (body.pinCode) {
      account.pinCode = checkPinCode(body.pinCode);
      // Only a holder whose newest card is cancelled gets a new one announced by choosing a PIN.
      // issueCard takes the mark away again.
      if (findCard(account)?.statusCode === 'CAN') account.isCardPreordered = true;
    }
    return accountToReply(account);
  });

  service.delete('/accounts/:accountId', {}, ({ params, user }) => {
    // findAccount refuses an unknown id before the splice, so indexOf cannot give -1 here and
    // remove the wrong account.
    accounts().splice(accounts().indexOf(findAccount(user, params.accountId)), 1);
  });

  service.get('/accounts/:accountId/rib', {}, ({ params, user, reply }) => {
    // The defaults let an account that has neither name nor IBAN still produce its paper.
    const { name = '', iban = '' } = findAccount(user, params.accountId);
    reply.type('application/pdf');
    return writePdf([
      'Relevé d’identité bancaire',
      `Titulaire : ${user.firstname} ${user.lastname}`,
      `Compte : ${name}`,
      `IBAN : ${iban.replace(/(.{4})/g, '$1 ')}`,
      `BIC : ${OWN_BANK.bic}`,
    ]);
  });

  service.get('/accounts/:accountId/documents/opening-certificate', {}, async ({ params, user, request }) => {
    const { createdAt, iban } = findAccount(user, params.accountId);
    const openedOn = new Date(createdAt).toLocaleDateString('fr-FR');
    // The PDF must be complete before it is stored, because this route answers with the file's
    // address and not with the document itself.
    const certificate = await writePdf([
      'Attestation d’ouverture de compte',
      `Le compte ${iban} a été ouvert le ${openedOn}.`,
    ]);
    return { file: fileAddress(request, storeFile(certificate)) };
  });
}

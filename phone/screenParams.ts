/*
 * Supplies what the tour of the screens needs on both sides: records put into the sandbox, and the
 * parameters with which each screen is opened. `startTour` awaits `fillSandbox` before it opens
 * the application, so the sign-in already meets those records. `screenParams` runs later, on a
 * signed-in application: it reads accounts and transactions from the application's state, the rest
 * from the sandbox's. It only reads, so whatever it looks for must have come into being before.
 * `openScreens` then looks each screen up in the result by its name.
 */
import type { RootState } from '@/app/rootReducer';
import type { RouteName, Routes } from '@/app/routes/records';
import type { Mandate } from '@/business/bank/mandates/mandatesTypes';
import type { Sandbox } from '../sandbox/startSandbox';

/**
 * Each route maps to its own name, or to `never` when `undefined` is among its allowed parameters;
 * indexing by `RouteName` joins the results, and `never` vanishes from a union. So a route typed
 * `{ id: string } | undefined` drops out, while one typed `{ id: string }` stays and must have an
 * entry.
 */
type NeedsParams = { [Name in RouteName]: undefined extends Routes[Name] ? never : Name }[RouteName];
/** The compiler asks for every screen that can't be opened without parameters, and knows no others. */
type AllParams = { [Name in NeedsParams]: Routes[Name] } & { [Name in RouteName]?: Routes[Name] } & {
  /** A step that the compiler doesn't know. */
  CODE_VERIFICATION: { phoneNumber: string };
};

/**
 * The same id goes into the actions that add records and into the lookups that find them again, so
 * both must change together.
 */
const corporateId = 'corporate-camille';
const isHers = (record: { corporateId: string }) => record.corporateId === corporateId;

/** Gives Camille what she lacks, before she signs in. */
export async function fillSandbox(sandbox: Sandbox): Promise<void> {
  // Every action is awaited before the next is sent, and a failing one stops the tour before the
  // application starts.
  await sandbox.act('set-situation', { corporateId, mayDeclare: 'yes', tdae: 'done' });
  await sandbox.act('set-declaration', { corporateId, status: 'Accepted' });
  await sandbox.act('add-customers', { corporateId });
  await sandbox.act('add-documents', { corporateId });
}

/** What the screens are opened with: records that Camille has. */
export async function screenParams(state: RootState, sandbox: Sandbox): Promise<AllParams> {
  // The `?.` passes over accounts whose transactions the application has not loaded, and a length
  // of 0 drops those with an empty list. If no account is left, `account` is undefined and the
  // next line throws.
  const [account] = state.accounts.list.filter(({ id }) => state.transactions[id]?.data.length);
  const accountId = account.id;
  // The `!` and the index hold because the filter above let through only accounts with at least
  // one loaded transaction.
  const ofTransaction = { transaction: state.transactions[accountId]!.data[0] };
  const ofPicture = { uri: 'file:///receipt.jpg' };
  const ofReceipt = { ...ofTransaction, receiptUri: ofPicture.uri };
  // The state is an object whose values are lists of mandates, hence the double brackets: first
  // list, then its first mandate. An object without any list throws here, while an empty first
  // list leaves `mandate` undefined.
  const [[mandate]] = Object.values<Mandate[]>(await sandbox.state('mandates'));
  const ofMandate = { mandate };
  // Declarants are kyed by company, so a company without an entry throws here. The `sortKey` of
  // this one record serves all the declaration screens below, which therefore show the same
  // declaration.
  const [tdaeRecord] = (await sandbox.state('declarants'))[corporateId].records;
  const { sortKey } = tdaeRecord;
  const [{ iban, name: nameAccount }] = await sandbox.state('beneficiaries');
  // The sandbox keeps the customers of several companies in one list, so the filter has to come
  // before the first is taken.
  const [{ id: customerId }] = (await sandbox.state('customers')).filter(isHers);
  // `as const` keeps the type at the literal 'INVOICE'; as a plain `string` it would not fit a
  // route that takes only certain words.
  const ofInvoice = { type: 'INVOICE' } as const;
  const ofOffer = { title: 'Assurance', name: 'Partenaire' };
  // For screens that hand something back through a callback: the call succeeds and changes
  // nothing.
  const nothing = () => {};
  // An entry may bring a `screen` and `params` of its own, as MODAL_ADD_AGGREGATED_ACCOUNT does.
  // They count when that name is the last of a way; for a name further out `openScreens` replaces
  // both with the step inwards.
  return {
    AFFACTURAGE_DETAILS: ofOffer,
    AGGREGATED_ACCOUNT_CREATION_SUCCEED: { id: accountId },
    AGGREGATED_ACCOUNT_RESYNC_SUCCEED: { id: accountId },
    AGGREGATED_SELECT_BRANCH: { branch: 'Crédit Montfleur' },
    AGGREGATED_WIDGET: { type: 'add_connection' },
    APP_BIOMETRICS: {},
    APP_WEBVIEW: { uri: `${sandbox.url}/pages/CGU` },
    BANK_TAVIX_ADVANCED_EXPORT: { account },
    BANK_ZELTO_ADVANCED_EXPORT: { account },
    CODE_VERIFICATION: { phoneNumber: '+33639980001' },
    CREATE_TRANSFER_ADD_BENEFICIARY_VERIFICATION: {
      iban,
      nameAccount,
      ibanValidation: {
        bic: 'QVTSFRPPXXX',
        bank: 'Banque',
        address: '1 rue',
        zip: '75001',
        city: 'Paris',
        country: 'FR',
      },
    },
    CUSTOMER_SELECTION_FULL_SCREEN: { onPress: nothing },
    GALLERY_SECTION: { name: 'buttons' },
    INVOICE_CLIENT: { customerId },
    INVOICE_DOCUMENT_FILE_VIEWER: { source: { uri: 'file:///invoice.pdf' } },
    INVOICE_PARAMETERS_ESTIMATE_TERMS: { type: 'ESTIMATE' },
    INVOICE_PARAMETERS_INVOICE_TERMS: ofInvoice,
    KYC_COMPANY_BENEFICIAL_OWNER: { updateBO: nothing, position: 0 },
    LINK_DOCUMENT_TO_TRANSACTION: ofTransaction,
    MANSA_DETAILS: ofOffer,
    MODAL_ACCOUNT_DETAILS: { accountId },
    MODAL_ADD_AGGREGATED_ACCOUNT: { screen: 'AGGREGATED_WIDGET', params: { type: 'add_connection' } },
    MODAL_ADD_BENEFICIARY_REJECTED: {},
    MODAL_ADD_BENEFICIARY_SUCCESS: {},
    MODAL_CONFIRM_DELETE_ACCOUNT: { accountId },
    MODAL_CONFIRM_OFFER: { offerId: 'offer-basic' },
    MODAL_DOCUMENTS_CONFIGURATION_DELAY: ofInvoice,
    MODAL_DOCUMENTS_CONFIGURATION_MENTION: ofInvoice,
    MODAL_DOCUMENTS_CONFIGURATION_PREVIEW: ofPicture,
    MODAL_DOCUMENTS_CONFIGURATION_TERMS: ofInvoice,
    MODAL_IMAGE_PREVIEW: ofPicture,
    MODAL_MANDATE_DETAILS: { ...ofMandate, tab: 'active' },
    MODAL_MANDATE_REFUSE: ofMandate,
    MODAL_MANDATE_SUSPEND: ofMandate,
    MODAL_SCAN_IBAN: { setIban: nothing },
    MODAL_SCAN_IBAN_FOUND: { iban, setIban: nothing, resetIban: nothing },
    MODAL_SCA_ACTION_VALIDATION: {
      modirumMessage: {
        messageId: 'message',
        timestamp: Date.now(),
        type: 'onlinePayment',
        signDataConverted: { amount: '12.50', currency: 'EUR', merchantName: 'Papeterie' },
      },
    },
    MODAL_SERVICES_OFFER_DETAILS: ofOffer,
    MODAL_SUBBANK_VERIFICATION: { subBank: { id: 1, fullName: 'Banque', deptCodes: [22, 29] } },
    MODAL_TDAE_CONFIRMATION: { screen: 'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION', params: { sortKey } },
    MODAL_TRANSACTION_DEBIT_RECEIPT_PERMISSION: { type: 'camera' },
    MODAL_TRANSACTION_DELETE_RECEIPT_CONFIRMATION: ofTransaction,
    MODAL_TRANSACTION_RECEIPT_VERIFICATION: { ...ofReceipt, transactionAttachmentId: 'receipt' },
    MODAL_TRANSFER_REJECTED: {},
    MODAL_UPDATE_BENEFICIARY: { nameAccount },
    SIMPLIS_OFFER_DETAILS: ofOffer,
    TDAE_CATEGORISATION: ofTransaction,
    TDAE_DECLARATION_DETAILS: { tdaeRecord },
    TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION: { sortKey },
    TDAE_DECLARATION_FUNNEL_ADD_RIB: { sortKey, account },
    TDAE_DECLARATION_FUNNEL_LINK_ACCOUNT: { sortKey },
    TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED: {
      sortKey,
      mandate: { accountOwnerName: 'Camille Arnaud', bankName: 'Banque', iban, rum: 'RUM' },
    },
    TDAE_DECLARATION_FUNNEL_RIB_SELECTION: { sortKey },
    TRANSACTION_DEBIT_CATEGORY: ofTransaction,
    TRANSACTION_INFORMATION: ofTransaction,
    TRANSACTION_LOADING_RECEIPT: ofReceipt,
    TRANSACTION_NOTE: ofTransaction,
    TRANSACTION_VAT_SELECTION: ofTransaction,
    TRANSACTION_VAT_SELECTION_CUSTOM: ofTransaction,
  };
}

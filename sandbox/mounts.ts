/*
 * Ties the parts of the sandbox to their addresses: each entry of the table pairs a path with a
 * function that adds calls to the service it is handed. So addFiles, which adds /:name, answers
 * under /files. Some of these paths are written out elsewhere too: sendEmailWithLink builds links
 * under /emails, fileAddress under /files and pageUrl under /pages, so renaming one here alone
 * breaks those links. The imports that bring no name run their modules just for what these do on
 * loading; no entry refers to them, yet dropping one drops that effect.
 */
import { addEmailPages } from './emails';
import { addFiles } from './files';
import { addPasswordPage } from './passwordPage';
import type { Service } from './service';
import { addIdentityProvider } from './services/auth0/identityProvider';
import { addAccounts } from './services/bank/accounts';
import { addAggregation } from './services/bank/aggregation';
import './services/bank/bankControls';
import { addBeneficiaries, addBeneficiaryCreation } from './services/bank/beneficiaries';
import { addBookkeeping } from './services/bank/bookkeeping';
import { addCardPins, addCards } from './services/bank/cards';
import './services/bank/connectorControls';
import { addConnectorPage } from './services/bank/connectorPage';
import { addMandates } from './services/bank/mandates';
import { addBankLogos } from './services/bank/providers';
import { addBankTransactions } from './services/bank/transactions';
import { addTransfers } from './services/bank/transfers';
import { addBilling } from './services/billing';
import { addBiometrics } from './services/biometrics';
import { addCommunes } from './services/communes';
import { addCompanyCalls } from './services/corporate/companyCalls';
import { addIdentityCheck } from './services/corporate/identityCheck';
import { addNotices } from './services/corporate/notices';
import './services/corporate/situationControls';
import { addDeclaredAccounts } from './services/declaration/accountCalls';
import { addDeclarationCalls } from './services/declaration/declarationCalls';
import { addFormVendor } from './services/formVendor';
import { addGeneral } from './services/general';
import { addCustomerCalls } from './services/invoice/customerCalls';
import { addDocumentCalls } from './services/invoice/documentCalls';
import './services/invoice/invoiceControls';
import { addInvoiceSettings } from './services/invoice/settingsCalls';
import { addSubscriptionInvoices } from './services/invoice/subscriptionInvoices';
import { addValidationCalls } from './services/invoice/validationCalls';
import { addNotifications } from './services/notifications/notificationCalls';
import { addPages } from './services/pages';
import { addContactCalls } from './services/partners/contactCalls';
import './services/partners/partnerControls';
import { addPicturePermissions } from './services/picturePermissions';
import { addDeviceTokens, addPushService } from './services/push/pushCalls';
import { addScaCalls } from './services/sca/scaCalls';
import { addScaVendor } from './services/sca/vendorCalls';
import { addStoreReview } from './services/storeReview';
import { addStoreVersion } from './services/storeVersion';
import { addTextCamera } from './services/textCamera';
import { addTools } from './services/tools';
import { addUserCalls } from './services/userCalls';

/**
 * As a pair in a list, a path may come back: /corporate has three entries, of which an object with
 * paths as keys would keep just the last. Modules under one path share its addresses, so each
 * needs routes that the others don't have: /emails gets /confirm-address from addEmailPages and
 * /new-password from addPasswordPage. One function may also stand under two paths, as addPages
 * does with /vendors/help-centre and /pages, so it can't count on a single address of its own.
 */
type Mount = [path: string, addCalls: (service: Service) => void];

/** Which module answers under which address; several may share one. */
export const MOUNTS: Mount[] = [
  ['/auth0', addIdentityProvider],
  ['/corporate', addUserCalls],
  ['/corporate', addCompanyCalls],
  ['/corporate', addDeviceTokens],
  ['/bank', addAccounts],
  ['/bank', addAggregation],
  ['/bank', addBankTransactions],
  ['/bank', addBeneficiaries],
  ['/bank', addTransfers],
  ['/bank', addCards],
  ['/bank', addMandates],
  ['/bank-v2', addBeneficiaryCreation],
  ['/bank-logos', addBankLogos],
  ['/connector', addConnectorPage],
  ['/card-pins', addCardPins],
  ['/services', addBookkeeping],
  ['/services', addDeclarationCalls],
  ['/services', addDeclaredAccounts],
  ['/services', addContactCalls],
  ['/invoice', addDocumentCalls],
  ['/invoice', addValidationCalls],
  ['/invoice', addCustomerCalls],
  ['/invoice', addInvoiceSettings],
  ['/invoice', addSubscriptionInvoices],
  ['/emails', addEmailPages],
  ['/emails', addPasswordPage],
  ['/files', addFiles],
  ['/billing', addBilling],
  ['/sca', addScaCalls],
  ['/vendors/sca', addScaVendor],
  ['/vendors/biometrics', addBiometrics],
  ['/vendors/text-camera', addTextCamera],
  ['/vendors/store-review', addStoreReview],
  ['/vendors/pictures', addPicturePermissions],
  ['/vendors/push', addPushService],
  ['/vendors/help-centre', addPages],
  ['/forms', addFormVendor],
  ['/identity-check', addIdentityCheck],
  ['/notices', addNotices],
  ['/communes', addCommunes],
  ['/general', addGeneral],
  ['/store-version', addStoreVersion],
  ['/tools', addTools],
  ['/tools', addNotifications],
  ['/pages', addPages],
];

import { addFiles } from './files';
import type { Service } from './service';
import { addIdentityProvider } from './services/auth0/identityProvider';
import { addAccounts } from './services/bank/accounts';
import { addAggregation } from './services/bank/aggregation';
import './services/bank/bankControls';
import { addBeneficiaries, addBeneficiaryCreation } from './services/bank/beneficiaries';
import { addBookkeeping } from './services/bank/bookkeeping';
import { addCardPins, addCards } from './services/bank/cards';
import { addMandates } from './services/bank/mandates';
import { addBankLogos } from './services/bank/providers';
import { addBankTransactions } from './services/bank/transactions';
import { addTransfers } from './services/bank/transfers';
import { addBilling } from './services/billing';
import { addCommunes } from './services/communes';
import { addCompanyCalls } from './services/corporate/companyCalls';
import { addGeneral } from './services/general';
import { addDocumentCalls } from './services/invoice/documentCalls';
import { addPages } from './services/pages';
import { addScaCalls } from './services/sca/scaCalls';
import { addScaVendor } from './services/sca/vendorCalls';
import { addStoreVersion } from './services/storeVersion';
import { addTools } from './services/tools';
import { addUserCalls } from './services/userCalls';

type Mount = [path: string, addCalls: (service: Service) => void];

/** Which module answers under which address; several may share one. */
export const MOUNTS: Mount[] = [
  ['/auth0', addIdentityProvider],
  ['/corporate', addUserCalls],
  ['/corporate', addCompanyCalls],
  ['/bank', addAccounts],
  ['/bank', addAggregation],
  ['/bank', addBankTransactions],
  ['/bank', addBeneficiaries],
  ['/bank', addTransfers],
  ['/bank', addCards],
  ['/bank', addMandates],
  ['/bank-v2', addBeneficiaryCreation],
  ['/bank-logos', addBankLogos],
  ['/card-pins', addCardPins],
  ['/services', addBookkeeping],
  ['/invoice', addDocumentCalls],
  ['/files', addFiles],
  ['/billing', addBilling],
  ['/sca', addScaCalls],
  ['/vendors/sca', addScaVendor],
  ['/communes', addCommunes],
  ['/general', addGeneral],
  ['/store-version', addStoreVersion],
  ['/tools', addTools],
  ['/pages', addPages],
];

import { accountsRoutes } from '@/business/bank/accounts/routes';
import { beneficiariesRoutes } from '@/business/bank/beneficiaries/routes';
import { cardsRoutes } from '@/business/bank/cards/routes';
import { chequesRoutes } from '@/business/bank/cheques/routes';
import { mandatesRoutes } from '@/business/bank/mandates/routes';
import { transactionsRoutes } from '@/business/bank/transactions/routes';
import { transfersRoutes } from '@/business/bank/transfers/routes';
import { corporateRoutes } from '@/business/corporate/routes';
import { kycRoutes } from '@/business/corporate/screens/kyc/routes';
import { homeRoutes } from '@/business/home/routes';
import { invoiceRoutes } from '@/business/invoice/routes';
import { scaRoutes } from '@/business/sca/routes';
import { servicesRoutes } from '@/business/services/routes';
import { settingsRoutes } from '@/business/settings/routes';
import { tdaeRoutes } from '@/business/tdae/routes';
import { userRoutes } from '@/business/user/routes';

/** The screens of all features; each feature changes only its own file. */
export const featureRoutes = {
  ...userRoutes,
  ...corporateRoutes,
  ...scaRoutes,
  ...accountsRoutes,
  ...transactionsRoutes,
  ...transfersRoutes,
  ...beneficiariesRoutes,
  ...cardsRoutes,
  ...chequesRoutes,
  ...mandatesRoutes,
  ...kycRoutes,
  ...homeRoutes,
  ...invoiceRoutes,
  ...tdaeRoutes,
  ...servicesRoutes,
  ...settingsRoutes,
};

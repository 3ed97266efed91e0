/*
 * Answers what the application asks about offers and about paying for them. Payment methods are
 * kept on the company: the post adds an id, and the customer route shows the list from then on.
 */
import { randomUUID } from 'node:crypto';
import type { Service } from '../service';
import { accountsOf } from './bank/bankWorld';
import { currentOffer, findCompany } from './corporate/companies';
import { OFFERS } from './corporate/offers';

export function addBilling(service: Service): void {
  service.get('/offers', {}, () => ({ data: OFFERS.map(({ services, ...offer }) => offer) }));

  service.get('/corporate/:corporateId/payment-service-provider/customer', {}, ({ params }) => {
    const { paymentMethodIds } = findCompany(params.corporateId);
    // Who has never paid is no customer there, and has no list.
    return paymentMethodIds.length > 0 ? { paymentMethodIds } : {};
  });

  // The payer's name and email are those of the calling user, while the IBAN and the price belong
  // to the company in the path. Without an external account the IBAN is undefined.
  service.get(
    '/corporate/:corporateId/payment-service-provider/user-sepa-details',
    {},
    ({ params, user }) => ({
      name: `${user.firstname} ${user.lastname}`,
      email: user.email,
      // The account held elsewhere: this offer has none of its own.
      iban: accountsOf(params.corporateId).find(({ source }) => source === 'external')?.iban,
      amount: currentOffer(findCompany(params.corporateId)).monthlyPrice,
    }),
  );

  service.post('/corporate/:corporateId/payment-service-provider', {}, ({ params }) => {
    const paymentMethodId = `payment-method-${randomUUID()}`;
    findCompany(params.corporateId).paymentMethodIds.push(paymentMethodId);
    return { paymentMethodId };
  });
}

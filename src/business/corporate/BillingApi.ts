import type { EnumOfferType } from '@/business/corporate/corporateConstants';
import type { BillingOffer, UserSepaDetails } from '@/business/corporate/corporateTypes';
import { ApiClient } from '@/core/requests/ApiClient';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

/** An offer as the catalogue has it: euros a month without VAT, the VAT as a fraction, the trial in months. */
export type BillingOfferReply = {
  id: string;
  reference: string;
  offerType: EnumOfferType;
  monthlyPrice: number;
  VATRate: number;
  trialDuration: number;
  offerPackages: BillingOffer['offerPackages'];
};

async function request(method: 'get' | 'post', pathname: string) {
  return (await ApiClient[method](`${getApiServiceUrl(ServiceName.BILLING)}${pathname}`)).data;
}

export const BillingApi = {
  getOffers: async (): Promise<BillingOfferReply[]> => (await request('get', '/offers')).data,

  /** `paymentMethodIds` is missing for a company that has never paid. */
  getCorporatePaymentServiceCustomer: (
    corporateId: string,
  ): Promise<{ paymentMethodIds?: string[] } | undefined> =>
    request('get', path`/corporate/${corporateId}/payment-service-provider/customer`),

  getCorporateUserSepaDetails: (corporateId: string): Promise<UserSepaDetails> =>
    request('get', path`/corporate/${corporateId}/payment-service-provider/user-sepa-details`),

  async postCorporatePaymentServiceProvider(corporateId: string): Promise<{ paymentMethodId: string }> {
    const created = await request('post', path`/corporate/${corporateId}/payment-service-provider`);
    // Whoever has ordered it looks for it then, as after a lost answer.
    if (!created?.paymentMethodId) throw new Error('the reply names no payment method');
    return created;
  },
};

/*
 * Reads and changes a company at the back end, and turns replies that hold a whole company into
 * the app's form with `hydrateCorporate`. Reads go through `get` and changes through `patch`,
 * which both add the service's address. Whatever part of the company is changed, `patch` resolves
 * with the whole of it, so callers can replace the one they hold. Creating a company and reporting
 * the questionnaire as submitted post directly.
 */
import type { CorporateChanges } from '@/business/corporate/corporateActions';
import {
  type EnumGlobalStatus,
  EnumOfferServiceId,
  type enumCorporateChecksWalletStatus,
} from '@/business/corporate/corporateConstants';
import type {
  ChecksFormUrl,
  CompanyInformation,
  Corporate,
  CorporateLifecycle,
  CorporateOffer,
  OfferService,
  SubBank,
} from '@/business/corporate/corporateTypes';
import { hydrateCorporate } from '@/business/corporate/hydrateCorporate';
import { CustomError } from '@/core/errors/CustomError';
import { ApiClient } from '@/core/requests/ApiClient';
import { path } from '@/core/requests/path';
import { readBack } from '@/core/requests/readBack';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

const SEARCH_TIME_LIMIT = 10_000;

/** What somebody who has no company yet tells of it. */
export type NewCorporate = {
  firstname: string;
  name: string;
  siren: string;
  isMicroEntreprise: boolean;
  legalFormCode: string;
  id: string;
  signUpInformation: { platform: 'APP' };
};

/**
 * Takes a path that is already escaped: ids go through the `path` tag before they get here.
 */
const address = (pathname: string) => `${getApiServiceUrl(ServiceName.CORPORATE)}${pathname}`;

async function get(pathname: string, options?: { params: object; timeout?: number }) {
  return (await ApiClient.get(address(pathname), options)).data;
}

/** Sends the members to change, and gives the whole company as it is then, also when the answer doesn't tell it. */
async function patch(id: string, part: string, body: object): Promise<Corporate> {
  const { data } = await ApiClient.patch(address(path`/corporates/${id}`) + part, body);
  // A reply without an `id` isn't taken for a company; the company is then fetched again by the id
  // that was changed.
  return data?.id ? hydrateCorporate(data) : readBack(() => CorporateApi.getCorporate(id));
}

/** The back end spells one of them in two ways. */
const nameService = (service: OfferService): OfferService =>
  (service.id as string) === 'otherServicesOmbrel'
    ? { ...service, id: EnumOfferServiceId.OTHER_SERVICES_OMBREL }
    : service;

export const CorporateApi = {
  getCorporate: async (id: string): Promise<Corporate> =>
    hydrateCorporate(await get(path`/corporates/${id}`)),

  // Gives the first ten results unless told otherwise, and sets a time limit of its own, 10
  // seconds.
  searchCorporate: ({
    term,
    perPage = 10,
    page = 1,
  }: {
    term: string;
    perPage?: number;
    page?: number;
  }): Promise<{ results: CompanyInformation[] }> =>
    get('/corporates/search', {
      params: { text: term, resultsPerPage: perPage, page },
      timeout: SEARCH_TIME_LIMIT,
    }),

  getIdentificationSession: (): Promise<{ identificationSessionUrl: string }> =>
    get('/identification-session'),

  patchCorporate: (changes: CorporateChanges, id: string) => patch(id, '', changes),

  async patchCorporateInformations({
    corporate,
    corporateId,
  }: {
    corporate: CompanyInformation;
    corporateId?: string;
  }): Promise<Corporate> {
    // The id is optional in the type, but without it there is no address to send to. As the method
    // is async, the caller gets a rejected promise, not a synchronous throw.
    if (!corporateId) throw new CustomError({ message: 'No corporate Id' });
    return patch(corporateId, '/company-informations', corporate);
  },

  // `offerId` names the offer to take and `id` the company; both are strings, so the compiler
  // won't notice if they are swapped.
  patchCorporateOffer: (offerId: string, id: string) => patch(id, '/offers', { offerId }),

  patchCorporateChecksWallet: ({
    status,
    corporateId,
  }: {
    status: enumCorporateChecksWalletStatus;
    corporateId: string;
  }) => patch(corporateId, '/checks-wallet', { status }),

  getGlobalStatus: (id: string): Promise<{ globalStatus: EnumGlobalStatus } | undefined> =>
    get(path`/corporates/${id}/status`),

  async createCorporate(corporate: NewCorporate): Promise<Corporate> {
    const { data } = await ApiClient.post(address('/corporates'), corporate);
    // Later calls address the company by its id, so a reply without one counts as a failure even
    // though the request itself succeeded.
    if (!data?.id) throw new Error('the new company came without its id');
    return hydrateCorporate(data);
  },

  async getCorporateOffer(id: string): Promise<CorporateOffer> {
    const offer = await get(path`/corporates/${id}/offers`);
    // A reply without services is handed on as it came, since there is nothing to rename.
    return offer?.services ? { ...offer, services: offer.services.map(nameService) } : offer;
  },

  /** The address of the questionnaire on the company's activity. */
  getActivityDetails: (id: string): Promise<{ uri: string }> =>
    get(path`/corporates/${id}/onboarding/activity/url`),

  getLifecycle: (id: string): Promise<CorporateLifecycle> => get(path`/corporates/${id}/lifecycle`),

  // Resolves with the client's whole response and not with its data, unlike the reads above.
  submitOnboardingActivity: (id: string) =>
    ApiClient.post(address(path`/corporates/${id}/onboarding/activity/submitted`)),

  getChecksFormUrl: (id: string, form: 'onboarding' | 'deposit'): Promise<ChecksFormUrl> =>
    get(path`/corporates/${id}/checks/forms-url`, { params: { form } }),

  async getSubBanks(): Promise<{ data: SubBank[] }> {
    // Comes from the general service, so it can't use `get`, which addresses the corporate one.
    // The list stays wrapped in its `data` member.
    return (await ApiClient.get(`${getApiServiceUrl(ServiceName.GENERAL)}/sub-banks`)).data;
  },

  patchSubBank: (subBankId: SubBank['id'], id: string) => patch(id, '/sub-bank', { subBankId }),
};

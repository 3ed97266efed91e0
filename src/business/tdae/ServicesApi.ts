/*
 * Wraps the requests to the partner service, one method per endpoint, so that callers pass ids and
 * get the reply's body. Paths go through the path tag and then address, and get and post unwrap
 * the data. Orders on the mandate pass through standingAfter, which reads the company's standing
 * again when the reply lacks it. Failures are not caught here and reach the caller.
 */
import type { CcpmContactPayload } from '@/business/services/ccpmActions';
import type {
  ChargeEstimateRequest,
  TdaeCorporateInfo,
  TdaeMandate,
  TdaeRecord,
  TdaeTurnoverSet,
  TdaeUncategorizedTransactionsJob,
} from '@/business/tdae/tdaeTypes';
import { ApiClient } from '@/core/requests/ApiClient';
import { path } from '@/core/requests/path';
import { readBack } from '@/core/requests/readBack';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

type OfAccount = { corporateId: string; accountId: string };

/**
 * The service's address is looked up at each call, not once when the module loads.
 */
const address = (pathname: string) => `${getApiServiceUrl(ServiceName.SERVICES)}${pathname}`;

const get = async (pathname: string, params?: object) =>
  (await ApiClient.get(address(pathname), { params })).data;
const post = async (pathname: string, body?: object) => (await ApiClient.post(address(pathname), body)).data;

/** The agency may take an order without a word of how the company stands now. */
const standingAfter = (corporateId: string, reply: TdaeCorporateInfo | null) =>
  reply?.status ? reply : readBack(() => ServicesApi.apiFetchCorporateTdaeInfo(corporateId));

/** The service of the partners, and of the turnover declaration above all. */
export const ServicesApi = {
  apiFetchCorporateTdaeVerifyInfo: (corporateId: string): Promise<Pick<TdaeCorporateInfo, 'eligibility'>> =>
    get(path`/${corporateId}/tdae/urssaf/verify`),

  // Also the request that standingAfter falls back on after an order.
  apiFetchCorporateTdaeInfo: (corporateId: string): Promise<TdaeCorporateInfo> =>
    get(path`/${corporateId}/tdae/info`),

  // A reply with a status, such as Accepted, is returned as it came; an empty one, or one without
  // status, costs a second request to /tdae/info.
  apiPostTdaeMandate: async (corporateId: string): Promise<TdaeCorporateInfo> =>
    standingAfter(corporateId, await post(path`/${corporateId}/tdae/urssaf/mandates`)),

  // Calls ApiClient itself, since only get and post have a helper, and so has to unwrap the data
  // before standingAfter can look for a status.
  apiDeleteTdaeMandate: async (corporateId: string): Promise<TdaeCorporateInfo> =>
    standingAfter(
      corporateId,
      (await ApiClient.delete(address(path`/${corporateId}/tdae/urssaf/mandates`))).data,
    ),

  // An empty reply becomes an empty list, so callers can go through the records without a check.
  apiFetchCorporateTdaeRecords: async (corporateId: string): Promise<TdaeRecord[]> =>
    (await get(path`/${corporateId}/tdae/records`)) || [],

  // Null is a possible answer and differs from a charge of 0.
  apiFetchTdaeEstimate: (corporateId: string, request: ChargeEstimateRequest): Promise<number | null> =>
    post(path`/${corporateId}/tdae/urssaf/estimate`, request),

  apiPostTdaeDeclare: (corporateId: string, record: TdaeRecord): Promise<TdaeRecord> =>
    post(path`/${corporateId}/tdae/urssaf/declare`, record),

  async apiPatchTdaeRecord(corporateId: string, record: TdaeRecord): Promise<TdaeRecord> {
    // The sort key goes into the query, while the whole record is the body.
    const params = { sortKey: record.sortKey };
    return (await ApiClient.patch(address(path`/${corporateId}/tdae/records`), record, { params })).data;
  },

  apiFetchTdaeTurnoverEstimate: ({
    corporateId,
    accountId,
    payload,
  }: OfAccount & { payload: { sortKey: string } }): Promise<TdaeTurnoverSet> =>
    get(path`/${corporateId}/accounts/${accountId}/turnover/estimate`, payload),

  /** Starts the search for the credits or, with a `jobId`, tells how far it is. */
  async apiFetchNotCategorizedTransactions({
    corporateId,
    accountId,
    recordSortKey,
    jobId,
  }: OfAccount & { recordSortKey: string; jobId?: string }): Promise<TdaeUncategorizedTransactionsJob> {
    const job = await get(path`/${corporateId}/accounts/${accountId}/uncategorizedTransactions`, {
      recordSortKey,
      jobId,
    });
    // A job that is still running may bring no data; the list is filled in so that readers of the
    // job need no check, and the job's other fields pass unchanged.
    return { ...job, data: job.data ?? [] };
  },

  apiPostTdaeZeltoIban: ({ corporateId, accountId }: OfAccount): Promise<TdaeMandate | null> =>
    post(path`/${corporateId}/accounts/${accountId}/tdae/urssaf/mandates/addZeltoIban`),

  // The company's id is taken out for the path, and what remains, sortKey and rum, is the body.
  apiPostTdaePay: ({
    corporateId,
    ...payment
  }: {
    corporateId: string;
    sortKey: string;
    rum: string;
  }): Promise<TdaeRecord> => post(path`/${corporateId}/tdae/urssaf/pay`, payment),

  apiFetchCorporateTdaeMandates: async (corporateId: string): Promise<TdaeMandate[]> =>
    (await get(path`/${corporateId}/tdae/urssaf/mandates`)) || [],

  apiPostTdaeExternalIban: ({ corporateId, accountId }: OfAccount): Promise<TdaeMandate | null> =>
    post(path`/${corporateId}/accounts/${accountId}/tdae/urssaf/mandates/add-external-iban`),

  /** Asks the accounting partner to call the customer back. */
  postCcpmContact: (corporateId: string, contact: CcpmContactPayload): Promise<unknown> =>
    post(path`/notifications/${corporateId}/ccpm/contact`, contact),
};

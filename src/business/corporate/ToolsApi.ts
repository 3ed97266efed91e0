/*
 * Fetches the countries from the tools service and unwraps them twice: the client's `data`, then
 * the reply's own.
 */
import { ApiClient } from '@/core/requests/ApiClient';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

/** `code` has three letters. */
export type Country = { code: string; name: string };

export const ToolsApi = {
  async getCountries(): Promise<Country[]> {
    const { data } = await ApiClient.get(`${getApiServiceUrl(ServiceName.TOOLS)}/countries`);
    return data.data;
  },
};

/*
 * Sends the requests of the strong authentication through one helper, which completes the address,
 * logs a failure with its URL and throws it on, so callers still have to handle it.
 */
import type { ScaAction, ScaDevice } from '@/business/sca/scaTypes';
import { logErrorMessage } from '@/core/errors/logging';
import { ApiClient } from '@/core/requests/ApiClient';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

/** Names the address that failed, for the crash reports. */
async function call<Result>(address: string, request: (url: string) => Promise<Result>): Promise<Result> {
  const url = `${getApiServiceUrl(ServiceName.SCA)}${address}`;
  try {
    // The `await` is needed: a promise returned as it is would reject outside this `try`, and
    // nothing would be logged.
    return await request(url);
  } catch (error) {
    logErrorMessage('API Exception', { error, url });
    throw error;
  }
}

export const ScaApi = {
  postCreateRegistrationCode: (deviceName: string): Promise<string> =>
    call('/enroll', async (url) => {
      const { data } = await ApiClient.post(url, { deviceName });
      // An answer without a code gives an empty string, not an error.
      return data?.registrationCode ?? '';
    }),
  getScaAction: (actionId: string): Promise<ScaAction> =>
    call(path`/actions/${actionId}`, async (url) => (await ApiClient.get(url)).data),
  // The first `data` is the body of the answer, the second the list inside it.
  getDevices: (): Promise<ScaDevice[]> =>
    call('/devices', async (url) => (await ApiClient.get(url)).data.data),
};

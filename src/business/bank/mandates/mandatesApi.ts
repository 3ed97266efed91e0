/*
 * Wraps the bank's three mandate requests: reading the list of an account, and activating or
 * blocking one mandate.
 */
import type { Mandate } from '@/business/bank/mandates/mandatesTypes';
import { ApiClient } from '@/core/requests/ApiClient';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';
import { SETTINGS } from '@/settings';

type MandateOfAccount = { accountId: string; mandateId: string };

export const mandatesApi = {
  async getMandates({ accountId }: { accountId: string }): Promise<Mandate[]> {
    const address = getApiServiceUrl(ServiceName.BANK) + path`/accounts/${accountId}/mandates`;
    // A configured list address takes precedence and ignores the account; an empty setting falls
    // back to the bank. A reply without data becomes an empty list.
    return (await ApiClient.get(SETTINGS.MOCK_MANDATES_LIST || address)).data || [];
  },
  // Returns nothing from the reply, so a caller that needs the mandate's new status must get it
  // another way.
  async activateMandate({ accountId, mandateId }: MandateOfAccount): Promise<void> {
    const address = path`/accounts/${accountId}/mandates/${mandateId}/activate`;
    await ApiClient.post(getApiServiceUrl(ServiceName.BANK) + address);
  },
  async blockMandate({ accountId, mandateId }: MandateOfAccount): Promise<void> {
    const address = path`/accounts/${accountId}/mandates/${mandateId}/block`;
    await ApiClient.post(getApiServiceUrl(ServiceName.BANK) + address);
  },
};

/*
 * Reads, creates, changes and deletes customers through the invoice service. Customers that come
 * back pass through one mapping, so callers get dates already formatted as text. A failed request
 * isn't caught here and rejects to the caller.
 */
import type { Customer, CustomerChanges, NewCustomer } from '@/business/invoice/customerTypes';
import { formatDate } from '@/business/invoice/formatDate';
import { ApiClient } from '@/core/requests/ApiClient';
import { deleteRecord } from '@/core/requests/deleteRecord';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

const address = (endpoint: string) => getApiServiceUrl(ServiceName.INVOICE) + endpoint;

/**
 * A missing name becomes an empty string, which lets CustomerRow take its first letter without a
 * check. The dates start with the day, so comparing them as strings doesn't follow time.
 */
const mapFromApi = (customer: Customer): Customer => ({
  ...customer,
  name: customer.name || '',
  createdAt: formatDate(customer.createdAt, 'DD/MM/YYYY'),
  updatedAt: formatDate(customer.updatedAt, 'DD/MM/YYYY'),
});

export const CustomerApi = {
  async getCustomers(): Promise<Customer[]> {
    const { data } = await ApiClient.get(address('/customers'));
    return data.data.map(mapFromApi);
  },
  async postCustomer(customer: NewCustomer): Promise<Customer> {
    return mapFromApi((await ApiClient.post(address('/customers'), customer)).data);
  },
  /** Of a whole customer, only these members can be changed. Gives null when the service has done it without a word. */
  async patchCustomer({
    id,
    isArchived,
    name,
    address: place,
    sirenOrSiret,
    VATNumber,
    email,
    phone,
  }: CustomerChanges): Promise<Customer | null> {
    // The address member is called place here, because under its own name it would hide the
    // address() helper needed below.
    const changes = { isArchived, name, address: place, sirenOrSiret, VATNumber, email, phone };
    const { data } = await ApiClient.patch(address(path`/customers/${id}`), changes);
    return data && mapFromApi(data);
  },
  async deleteCustomer({ customerId }: { customerId: string }): Promise<void> {
    await deleteRecord(address(path`/customers/${customerId}`));
  },
};

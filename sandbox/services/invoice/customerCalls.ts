/*
 * Lets a company list, create, change and delete its customers, which all companies keep in the
 * one customers() list. The user's corporateId therefore filters the listing, marks a new customer
 * and goes into the lookup before a change or deletion.
 */
import { randomUUID } from 'node:crypto';
import { boolean, optional, record, text } from '../../checks';
import type { Service } from '../../service';
import { customers, describeCustomer, findCustomer } from './invoiceWorld';

const FIELDS = {
  name: text,
  email: optional(text),
  phone: optional(text),
  address: optional(
    record({
      street: optional(text),
      addressAdditional: optional(text),
      zipCode: optional(text),
      city: optional(text),
      country: optional(text),
    }),
  ),
  sirenOrSiret: optional(text),
  VATNumber: optional(text),
};

export function addCustomerCalls(service: Service): void {
  service.get('/customers', {}, ({ user }) => ({
    data: customers()
      .filter(({ corporateId }) => corporateId === user.corporateId)
      .map(describeCustomer),
  }));

  service.post('/customers', { body: FIELDS }, ({ body, user }) => {
    const now = new Date().toISOString();
    // The body is spread first, so the id, owner and dates set below win over fields of the same
    // name.
    const customer = {
      ...body,
      id: randomUUID(),
      corporateId: user.corporateId!,
      isArchived: false,
      createdAt: now,
      updatedAt: now,
    };
    customers().unshift(customer);
    return describeCustomer(customer);
  });

  service.patch(
    '/customers/:customerId',
    { body: { ...FIELDS, name: optional(text), isArchived: optional(boolean) } },
    ({ params, body, user }) => {
      const customer = findCustomer(user.corporateId, params.customerId);
      // Fields left out of the body keep their value, but Object.assign doesn't merge nested
      // objects: an address sent with only a city replaces the whole stored one.
      return describeCustomer(Object.assign(customer, body, { updatedAt: new Date().toISOString() }));
    },
  );

  service.delete('/customers/:customerId', {}, ({ params, user }) => {
    const customer = findCustomer(user.corporateId, params.customerId);
    customers().splice(customers().indexOf(customer), 1);
    return describeCustomer(customer);
  });
}

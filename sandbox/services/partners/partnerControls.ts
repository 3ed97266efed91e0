/*
 * Decides how many partner services a company sees in its offers and whether they carry their
 * page. The control stores that choice by corporateId, and withPartners applies it to the list of
 * services it is given. The same panel shows the requests for a call that companies have sent.
 */
import { addControl, button, select, table } from '../../controls';
import { html } from '../../html';
import { defineState } from '../../world';
import { companies } from '../corporate/companies';
import type { OfferService } from '../corporate/offers';
import { contactRequests } from './contactCalls';

const SERVICES = ['all', 'one', 'none'] as const;
const ADDRESSES = ['with addresses', 'without addresses'] as const;

interface Partners {
  services: (typeof SERVICES)[number];
  addresses: (typeof ADDRESSES)[number];
}

/** What companies see of the partner services in their offers, where it isn't everything. */
const partners = defineState('partners', (): Record<string, Partners> => ({}));

/**
 * A company without an entry reads as these defaults, and reading stores nothing.
 */
const partnersOf = (corporateId: string): Partners =>
  partners()[corporateId] ?? { services: 'all', addresses: 'with addresses' };

/** The services of an offer as this company gets them. */
export function withPartners(corporateId: string, services: OfferService[]): OfferService[] {
  const shown = partnersOf(corporateId);
  const ids = services.filter(({ type }) => type === 'SERVICE').map(({ id }) => id);
  const counts = { all: ids.length, one: 1, none: 0 };
  // With services A, B and C, 'one' leaves A, 'none' leaves nothing and 'all' leaves the three. An
  // empty list stays empty.
  const left = ids.slice(0, counts[shown.services]);
  // Entries of any other type pass through untouched, and the order is kept. The page is blanked
  // on a copy, since the caller's objects must not lose theirs.
  return services
    .filter(({ id, type }) => type !== 'SERVICE' || left.includes(id))
    .map((service) =>
      service.type === 'SERVICE' && shown.addresses === 'without addresses'
        ? { ...service, page: undefined }
        : service,
    );
}

addControl({
  title: 'Partner services',
  render: () => html`${table(
    ['Company', 'Services'],
    Object.keys(companies()).map((corporateId) => {
      const { services, addresses } = partnersOf(corporateId);
      const inputs = html`${select('services', SERVICES, services)}${select('addresses', ADDRESSES, addresses)}`;
      return [corporateId, button('set-partners', 'Set', { corporateId }, inputs)];
    }),
  )}
<h3>Requests for a call</h3>
${table(
  ['Company', 'Name', 'E-mail address', 'Telephone', 'Micro-enterprise', 'Has an accountant'],
  contactRequests().map(({ corporateId, firstname, lastname, email, phoneNumber, isMicro, accountant }) => [
    corporateId,
    `${firstname} ${lastname}`,
    email,
    phoneNumber,
    isMicro ? 'yes' : 'no',
    accountant ? 'yes' : 'no',
  ]),
)}`,
  actions: {
    'set-partners': ({ corporateId, services, addresses }) => {
      // What isn't given stays as it is.
      const former = partnersOf(corporateId);
      // The former values may be the defaults: a first change that gives only services 'none'
      // stores 'with addresses' beside it.
      partners()[corporateId] = {
        services: (services ?? former.services) as Partners['services'],
        addresses: (addresses ?? former.addresses) as Partners['addresses'],
      };
    },
  },
});

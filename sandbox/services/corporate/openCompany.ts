import type { User } from '../../personas';
import { type Company, companies, newCompany } from './companies';

/** Adds the company of somebody who has just signed up: no SIREN, the offer "MANAGEMENT_TOOLS", every step to do. */
export function openCompany(owner: User): Company {
  const company = newCompany(owner);
  companies()[company.record.id] = company;
  return company;
}

import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';

// For `select`: the saga fails when there is no such thing.

export function requireCorporate(state: Parameters<typeof selectCorporate>[0]): Corporate {
  const corporate = selectCorporate(state);
  if (!corporate) throw new Error('no company is loaded');
  return corporate;
}

/** Known as soon as the user is, before the company itself is loaded. */
export function requireCorporateId(state: Parameters<typeof selectAuthenticatedUser>[0]): string {
  const corporateId = selectAuthenticatedUser(state)?.corporateId;
  if (!corporateId) throw new Error('the user has no company');
  return corporateId;
}

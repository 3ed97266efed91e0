import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { CustomError } from '@/core/errors/CustomError';

// For `select`: the saga fails when there is no such thing.

/** Without a company the saga fails under the name that reports know it by. */
export function requireCorporate(state: Parameters<typeof selectCorporate>[0], sagaName: string): Corporate {
  const corporate = selectCorporate(state);
  if (!corporate) throw new CustomError({ overrideName: `${sagaName}: Corporate is missing` });
  return corporate;
}

/** Known as soon as the user is, before the company itself is loaded. */
export function requireCorporateId(state: Parameters<typeof selectAuthenticatedUser>[0]): string {
  const corporateId = selectAuthenticatedUser(state)?.corporateId;
  if (!corporateId) throw new Error('the user has no company');
  return corporateId;
}

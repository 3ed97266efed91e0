import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { CustomError } from '@/core/errors/CustomError';

/** For `select`: the id that every call takes. Without a company the saga fails under the name that reports know. */
export function getTdaeCorporateId(state: Parameters<typeof selectCorporate>[0], sagaName: string): string {
  const corporate = selectCorporate(state);
  if (!corporate) throw new CustomError({ overrideName: `${sagaName}: Corporate is missing` });
  return corporate.id;
}

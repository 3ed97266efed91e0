import { EnumTdaeStepStatus } from '@/business/corporate/corporateConstants';

const { DISABLED, TODO, ...STARTED } = EnumTdaeStepStatus;
const STARTED_STATUSES = new Set<string>(Object.values(STARTED));

/** Whether the identity check was begun in the declaration service, which shares it with the account. */
export const hasDoneIdentityInTdae = (status?: string): boolean => !!status && STARTED_STATUSES.has(status);

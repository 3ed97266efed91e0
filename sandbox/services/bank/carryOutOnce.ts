import { isDeepStrictEqual } from 'node:util';
import { approvals } from '../../approvals';
import type { User } from '../../personas';
import { refuse } from '../../refuse';
import { defineState } from '../../world';
import { openScaAction, readScaAction } from '../sca/openScaAction';

/** What was answered for each approval that has been used. */
const answers = defineState('usedApprovals', (): Record<string, unknown> => ({}));

interface Request {
  /** A phone that gives its name has the operation approved first. */
  deviceName?: string;
  /** The approval, when the operation is sent again. */
  actionId?: string;
}

/** Carries an operation out at once, or first opens an approval for it, whose `signData` say what it is about. */
export function carryOutOnce(
  user: User,
  { deviceName, actionId }: Request,
  signData: Record<string, string>,
  carryOut: () => unknown,
) {
  if (!deviceName) return carryOut();
  const operation = { ...signData, deviceName };
  if (!actionId) return { scaAction: openScaAction(user.id, operation) };

  const scaAction = readScaAction(user.id, actionId);
  const approved = approvals().find(({ id }) => id === actionId)?.operation;
  if (!isDeepStrictEqual(approved, operation)) refuse(400, 'approval_of_another_operation', 'actionId');
  if (scaAction.status !== 'VALIDATED') return { scaAction };
  answers()[actionId] ??= carryOut() ?? {};
  return answers()[actionId];
}

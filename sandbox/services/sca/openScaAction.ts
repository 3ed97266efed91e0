import { type Approval, approvalStatus, approvals, openApproval } from '../../approvals';
import { refuse } from '../../refuse';
import { requestHabits } from './requestHabits';

/** What the back end tells of an operation that waits for the user's main phone. */
interface ScaAction {
  id: string;
  status: ReturnType<typeof approvalStatus>;
}

/**
 * Opens an action and sends its message to the user's main phone.
 * `signData` is what the phone gets to show, letter for letter; without a `type` it is an online payment.
 */
export function openScaAction(userId: string, signData: Approval['operation']): ScaAction {
  const approval = openApproval(userId, signData);
  approval.arrivesAt = approval.openedAt + requestHabits().delay;
  return describe(approval);
}

/** The action as it stands now. Another user's action does not exist for this one. */
export function readScaAction(userId: string, id: string): ScaAction {
  const approval = approvals().find((each) => each.id === id && each.userId === userId);
  return describe(approval ?? refuse(404, 'sca_action_not_found', id));
}

const describe = (approval: Approval): ScaAction => ({ id: approval.id, status: approvalStatus(approval) });

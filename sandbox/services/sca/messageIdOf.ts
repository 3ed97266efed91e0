import type { Approval } from '../../approvals';

/** Under which id the vendor sends an operation to the main phone. */
export const messageIdOf = (approval: Approval): string => `message-${approval.id}`;

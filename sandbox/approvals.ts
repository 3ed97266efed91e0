import { randomUUID } from 'node:crypto';
import { refuse } from './refuse';
import { defineState } from './world';

/** An operation that its user has to approve on their main phone. */
export interface Approval {
  id: string;
  userId: string;
  /** What the phone shows: the type of the operation and its amount, beneficiary and so on, as they were sent. */
  operation: Record<string, string>;
  openedAt: number;
  /** The phone gets details that it can't read. */
  isUnreadable?: boolean;
  /** Before that moment the phone is told nothing. */
  arrivesAt?: number;
  answer?: 'VALIDATED' | 'REFUSED' | 'EXPIRED';
}

const LIFETIME = 5 * 60 * 1000;

/** Newest first. */
export const approvals = defineState('approvals', (): Approval[] => []);

export function openApproval(userId: string, operation: Record<string, string>): Approval {
  const approval = { id: randomUUID(), userId, operation, openedAt: Date.now() };
  approvals().unshift(approval);
  return approval;
}

export function approvalStatus(approval: Approval): 'PENDING' | 'VALIDATED' | 'REFUSED' | 'EXPIRED' {
  return approval.answer ?? (Date.now() - approval.openedAt < LIFETIME ? 'PENDING' : 'EXPIRED');
}

export function answerApproval(id: string, answer: NonNullable<Approval['answer']>): void {
  const approval = approvals().find((each) => each.id === id) ?? refuse(404, 'approval_not_found', id);
  if (approvalStatus(approval) !== 'PENDING') refuse(409, 'approval_already_answered', id);
  approval.answer = answer;
}

/*
 * Tells how far a period has come and puts it into words. The checks build on each other and on
 * the status, amount and state of a record; the text is then picked from one of two tables.
 */
import { TDAERecordStatus, TDAEState } from '@/business/tdae/tdaeConstants';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { type TextKey, t } from '@/core/texts/I18n';

type Standing = Pick<TdaeRecord, 'state' | 'status' | 'totalAmount'>;

/**
 * A paid period counts as declared too; a missing record doesn't.
 */
export const isDeclared = (record?: Pick<TdaeRecord, 'status'> | null): boolean =>
  record?.status === TDAERecordStatus.Declared || record?.status === TDAERecordStatus.Paid;

/** Declared, and nothing to pay. */
export const isDeclaredWithNullTotalAmount = (record?: Standing | null): boolean =>
  record?.status === TDAERecordStatus.Declared && record.totalAmount === 0;

/** Whether the customer has nothing left to do for the period. */
export const isDeclarationCompleted = (record?: Standing | null): boolean =>
  record?.status === TDAERecordStatus.Paid || isDeclaredWithNullTotalAmount(record);

/**
 * Partial, because a status without an entry reads as an empty text.
 */
type StatusTexts = Partial<Record<TDAERecordStatus, TextKey>>;

/**
 * `Declared` reads as not authorised here, since archived periods with nothing to pay are handled
 * before the lookup.
 */
const ARCHIVED: StatusTexts = {
  NotDeclared: 'screens.services.urssaf.home.archivedStatus.notDeclared',
  Declared: 'screens.services.urssaf.home.archivedStatus.notAuthorized',
  Paid: 'screens.services.urssaf.home.archivedStatus.paid',
};

const IN_PROGRESS: StatusTexts = {
  Declared: 'screens.services.urssaf.home.inProgressStatus.declared',
  Paid: 'screens.services.urssaf.home.inProgressStatus.paid',
};

/** How a period stands; empty while nothing has been done for it. */
export function getStatusTranslation(record: Standing): string {
  const isArchived = record.state === TDAEState.Archived;
  // Has to precede the lookup, or a declaration of 0 would read as lacking an authorisation.
  if (isArchived && isDeclaredWithNullTotalAmount(record)) {
    return t('screens.services.urssaf.home.archivedStatus.declared');
  }
  const key = (isArchived ? ARCHIVED : IN_PROGRESS)[record.status];
  return key ? t(key) : '';
}

/*
 * Gives the colour that goes with a document's status; one that the table leaves out, such as
 * DRAFT, gets `THEME.info[100]`.
 */
import type { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import { THEME } from '@/core/brand/theme';

const COLORS: Partial<Record<EnumDocumentStatus, string>> = {
  WAITING: THEME.primary.default,
  SENT: THEME.primary.default,
  CANCELLED: THEME.danger.default,
  PAID: THEME.success.default,
  ACCEPTED: THEME.success.default,
};

export const getDocumentColorFromStatus = (status: EnumDocumentStatus): string =>
  COLORS[status] ?? THEME.info[100];

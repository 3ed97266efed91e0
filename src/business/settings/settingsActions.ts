import { createAction } from '@reduxjs/toolkit';
import type { DocumentHistoryItem } from '@/business/invoice/documentTypes';

/** May show the survey of an event, one of the edition's `survicateEvents`. */
export const triggerSurvey = createAction<string>('triggerSurvey');
/** Saves the certificate that the account is open, and shows it. */
export const exportOpeningCertificate = createAction<unknown>('exportOpeningCertificate');
/** The same for an invoice of the subscription. */
export const exportSubscriptionInvoice = createAction<DocumentHistoryItem>('exportSubscriptionInvoice');
/** Asks for a review in the store. */
export const requestReview = createAction('requestReview');

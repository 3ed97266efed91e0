/*
 * Gives drafts their number and dates, previews the result, tells the last number used and serves
 * the PDF. validate checks the draft and the body, then returns a new object and leaves the draft
 * alone. The validation call copies that object onto the stored document while the preview only
 * prints it, so both obey the same rules.
 */
import { date, optional, text, type Values, wholeNumber } from '../../checks';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { printDocument } from './documentPdf';
import { dueDateOf } from './dueDateOf';
import {
  currentCustomer,
  describeDocument,
  documents,
  findDocument,
  type InvoiceDocument,
} from './invoiceWorld';

const VALIDATION = {
  validatedAt: date,
  documentNumber: text,
  invoicePaymentDays: optional(wholeNumber),
  estimateAcceptationDays: optional(wholeNumber),
};

/** The number belongs to the kind of document: the first quote and the first invoice may bear the same one. */
const sameKind = ({ corporateId, type }: InvoiceDocument) =>
  documents().filter((other) => other.corporateId === corporateId && other.type === type);

/** The draft as it is once validated. */
function validate(draft: InvoiceDocument, body: Values<typeof VALIDATION>): InvoiceDocument {
  const { validatedAt, documentNumber } = body;
  // An invoice needs invoicePaymentDays and must not carry estimateAcceptationDays; for a quote it
  // is the other way round.
  const [own, foreign] =
    draft.type === 'INVOICE'
      ? (['invoicePaymentDays', 'estimateAcceptationDays'] as const)
      : (['estimateAcceptationDays', 'invoicePaymentDays'] as const);
  // Only a missing value is refused here: 0 days passes, which || would not allow.
  const days = body[own] ?? refuse(400, 'required', own);
  if (body[foreign] !== undefined) refuse(400, 'unknown_field', foreign);
  if (!documentNumber) refuse(400, 'required', 'documentNumber');
  if (draft.status !== 'DRAFT') refuse(403, 'forbidden');
  if (!draft.customer) refuse(400, 'required', 'customerId');
  if (draft.items.length === 0) refuse(400, 'required', 'items');
  if (sameKind(draft).some((other) => other.documentNumber === documentNumber)) {
    refuse(409, 'document_number_already_taken');
  }
  const dueDate = dueDateOf(validatedAt, days);
  // The customer is cloned as it stands now, so later changes to it don't reach the validated
  // document.
  return {
    ...draft,
    customer: structuredClone(currentCustomer(draft)),
    status: 'WAITING',
    documentNumber,
    validatedAt,
    dueDate,
    numberedAt: Date.now(),
  };
}

export function addValidationCalls(service: Service): void {
  service.get('/documents/:documentId/validate', {}, ({ params, user }) => {
    // The last number is that of the latest validation, not the highest one. Documents without
    // numberedAt are left out, and with none remaining the answer is undefined.
    const numbered = sameKind(findDocument(user.corporateId, params.documentId))
      .filter(({ numberedAt }) => numberedAt)
      .sort((one, other) => other.numberedAt! - one.numberedAt!);
    return { lastDocumentNumber: numbered[0]?.documentNumber };
  });

  service.post('/documents/:documentId/validate', { body: VALIDATION }, ({ params, body, user, request }) => {
    const document = findDocument(user.corporateId, params.documentId);
    // validate finishes before anything is copied, so a refusal leaves the draft as it was.
    // Assigning onto the stored object keeps its place in the list.
    return describeDocument(request, Object.assign(document, validate(document, body)));
  });

  service.post('/documents/:documentId/preview', { body: VALIDATION }, async ({ params, body, user }) => {
    const preview = validate(findDocument(user.corporateId, params.documentId), body);
    return { base64PDF: (await printDocument(preview)).toString('base64') };
  });

  service.get('/documents/:documentId/document.pdf', { token: 'refused' }, ({ params, reply }) => {
    const document = documents().find(({ id }) => id === params.documentId);
    reply.type('application/pdf');
    return printDocument(document ?? refuse(404, 'invalid_resource_id', params.documentId));
  });
}

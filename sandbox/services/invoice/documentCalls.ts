/*
 * Handles a company's invoices and estimates: paged lists, counts by status, reading, drafting,
 * changing, deleting and turning an estimate into an invoice. Calls reach documents by the user's
 * corporateId, work on the shared documents() list and answer through describeDocument. What a
 * body changes goes through readChanges first, and new drafts enter by addDraft at the front of
 * the list. Paging depends on that order, newest first.
 */
import { randomUUID } from 'node:crypto';
import {
  listOf,
  number,
  numberInText,
  oneOf,
  optional,
  record,
  text,
  type Values,
  wholeNumber,
} from '../../checks';
import type { User } from '../../personas';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import {
  describeDocument,
  documents,
  findCustomer,
  findDocument,
  type InvoiceDocument,
  STATUSES,
} from './invoiceWorld';
import { withTotals } from './totals';

const TYPE = oneOf('INVOICE', 'ESTIMATE');

const FIELDS = {
  type: optional(TYPE),
  status: optional(text),
  discountRate: optional(number),
  title: optional(text),
  customerId: optional(text),
  items: optional(
    listOf(
      record({
        id: text,
        name: text,
        description: optional(text),
        quantity: number,
        unit: optional(text),
        unitPriceWithoutVAT: wholeNumber,
        currency: oneOf('EUR'),
        VATRate: number,
      }),
    ),
  ),
};

/** The fields of the document that the body changes. */
function readChanges(corporateId: string | undefined, body: Partial<Values<typeof FIELDS>>) {
  // Both are taken out so that neither is stored as sent: the id becomes the customer it names,
  // and the items get their totals. Without a customerId no customer key is made, so a PATCH keeps
  // the stored customer. An empty items array still counts as a change and clears the lines.
  const { customerId, items, ...changes } = body;
  return {
    ...changes,
    ...(customerId !== undefined && { customer: findCustomer(corporateId, customerId) }),
    ...(items && { items: items.map(withTotals) }),
  };
}

/**
 * Called before anything is assigned, so a refused PATCH leaves the document as it was. Once a
 * document is no longer a draft, status is the only field that may be sent: title and status
 * together give 403 for title, and an empty body gives 400.
 */
function checkChange(document: InvoiceDocument, { status, ...others }: Partial<Values<typeof FIELDS>>): void {
  if (document.status === 'DRAFT') {
    // A document leaves this status by its validation alone.
    if (status !== undefined && status !== 'DRAFT') refuse(403, 'forbidden', 'status');
    return;
  }
  if (Object.keys(others).length > 0) refuse(403, 'forbidden', Object.keys(others)[0]);
  if (status === undefined) refuse(400, 'required', 'status');
  if (!STATUSES[document.type].includes(status)) refuse(400, 'wrong_type', 'status');
  // A cancelled document keeps its status for good, even against CANCELLED itself, and no document
  // goes back to being a draft.
  if (document.status === 'CANCELLED' || status === 'DRAFT') refuse(403, 'forbidden', 'status');
}

const isOf = (customerId?: string) => (document: InvoiceDocument) =>
  customerId === undefined || document.customer?.id === customerId;

const documentsOf = (corporateId?: string) =>
  documents().filter((document) => document.corporateId === corporateId);

type List = Pick<InvoiceDocument, 'type'> & { status?: string; customerId?: string };
type Last = Pick<InvoiceDocument, 'id' | 'createdAt'>;

/**
 * Missing filters join as empty text, so all invoices are named "INVOICE//". The page size isn't
 * part of the name and may change from one page to the next.
 */
const nameOf = ({ type, status, customerId }: List) => [type, status, customerId].join('/');

/** Names the list and the last document of the page before. */
const writePageToken = (list: List, { id, createdAt }: Last) =>
  Buffer.from(JSON.stringify([nameOf(list), id, createdAt])).toString('base64url');

function readPageToken(token: string, list: List): Last {
  // Text that isn't JSON, or JSON that can't be unpacked as an array, throws in here; a token
  // written for another list falls through. Both end in the same 400.
  try {
    const [name, id, createdAt] = JSON.parse(Buffer.from(token, 'base64url').toString());
    if (name === nameOf(list)) return { id, createdAt };
  } catch {
    // Refused as well.
  }
  return refuse(400, 'wrong_type', 'pageToken');
}

/** Where the next page begins, also when the last document was deleted or changed its status meanwhile. */
function findNext(all: InvoiceDocument[], { id, createdAt }: Last): number {
  const last = all.findIndex((document) => document.id === id);
  if (last >= 0) return last + 1;
  // When the last document is gone, the first one created before it begins the page. This holds
  // only while the list is sorted newest first and the dates share a format whose text order is
  // their time order.
  const older = all.findIndex((document) => document.createdAt < createdAt);
  return older >= 0 ? older : all.length;
}

function addDraft(
  { corporateId }: User,
  fields: Pick<InvoiceDocument, 'type' | 'items'> & Partial<InvoiceDocument>,
): InvoiceDocument {
  // The fields come first, so they can't set the id, owner, status or creation date of a draft.
  const draft = {
    ...fields,
    id: randomUUID(),
    corporateId: corporateId!,
    status: 'DRAFT',
    createdAt: new Date().toISOString(),
  };
  // At the front, because findNext expects the newest document first.
  documents().unshift(draft);
  return draft;
}

export function addDocumentCalls(service: Service): void {
  service.get(
    '/documents',
    {
      query: {
        type: TYPE,
        status: optional(text),
        customerId: optional(text),
        resultsPerPage: optional(numberInText),
        pageToken: optional(text),
        transactionLinked: optional(oneOf('false')),
      },
    },
    ({ query, user, request }) => {
      const { type, status, customerId, resultsPerPage, pageToken, transactionLinked } = query;
      const all = documentsOf(user.corporateId).filter((document) => document.type === type);
      const describe = (document: InvoiceDocument) => describeDocument(request, document);
      // The only value accepted is the text 'false', which is truthy. This branch answers with all
      // unlinked documents of the type at once and ignores the status, the customer and the page
      // size.
      if (transactionLinked) {
        return { data: all.filter((document) => !document.transactionLinked).map(describe) };
      }
      if (!resultsPerPage) refuse(400, 'required', 'resultsPerPage');
      if (status !== undefined && !STATUSES[type].includes(status)) refuse(400, 'wrong_type', 'status');
      const list = { type, status, customerId };
      // The start is looked up before the filters below, so a last document that no longer matches
      // the status is still found.
      const start = pageToken ? findNext(all, readPageToken(pageToken, list)) : 0;
      const found = all
        .slice(start)
        .filter(isOf(customerId))
        .filter((document) => status === undefined || document.status === status);
      const page = found.slice(0, resultsPerPage);
      // With 25 matches and 10 per page, the third page finds 5 and shows 5, so it carries no
      // token. With exactly 20, the second page is already the last, and no empty page follows.
      const hasMore = page.length < found.length;
      return {
        data: page.map(describe),
        ...(hasMore && { nextPageToken: writePageToken(list, page.at(-1)!) }),
      };
    },
  );

  service.get('/documents/countByStatus', { query: { customerId: optional(text) } }, ({ query, user }) => {
    const all = documentsOf(user.corporateId).filter(isOf(query.customerId));
    const count = (type: InvoiceDocument['type']) =>
      Object.fromEntries(
        STATUSES[type].map((status) => [
          status.toLowerCase(),
          all.filter((document) => document.type === type && document.status === status).length,
        ]),
      );
    return { invoices: count('INVOICE'), estimates: count('ESTIMATE') };
  });

  service.get('/documents/:documentId', {}, ({ params, user, request }) =>
    describeDocument(request, findDocument(user.corporateId, params.documentId)),
  );

  service.post('/documents', { body: { ...FIELDS, type: TYPE } }, ({ body, user, request }) => {
    if (body.status !== undefined && body.status !== 'DRAFT') refuse(403, 'forbidden', 'status');
    // The empty list comes first, so it stays only when the body brings no items.
    const draft = { items: [], ...readChanges(user.corporateId, body), type: body.type };
    return describeDocument(request, addDraft(user, draft));
  });

  service.patch('/documents/:documentId', { body: FIELDS }, ({ params, body, user, request }) => {
    const document = findDocument(user.corporateId, params.documentId);
    checkChange(document, body);
    Object.assign(document, readChanges(user.corporateId, body));
    return describeDocument(request, document);
  });

  service.delete('/documents/:documentId', {}, ({ params, user, request }) => {
    const document = findDocument(user.corporateId, params.documentId);
    if (document.status !== 'DRAFT') refuse(403, 'forbidden');
    documents().splice(documents().indexOf(document), 1);
    return describeDocument(request, document);
  });

  service.post('/documents/:documentId/convertToInvoice', {}, ({ params, user, request }) => {
    const estimate = findDocument(user.corporateId, params.documentId);
    if (estimate.type !== 'ESTIMATE' || estimate.status === 'CANCELLED') refuse(403, 'forbidden');
    const { title, customer, items, discountRate } = estimate;
    // The lines are cloned so that the invoice and the estimate don't share them; the customer
    // remains the same object in both. The estimate itself isn't changed.
    const draft = { type: 'INVOICE' as const, title, customer, items: structuredClone(items), discountRate };
    return describeDocument(request, addDraft(user, draft));
  });
}

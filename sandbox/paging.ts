import type { FastifyRequest } from 'fastify';
import { date, numberInText, optional, text, type Values } from './checks';
import { refuse } from './refuse';

/** For a list that reaches back to a date: the pages behind the first one are asked for by their token alone. */
export const PAGE_QUERY = {
  dateFrom: optional(date),
  resultsPerPage: optional(numberInText),
  pageToken: optional(text),
};

type PageQuery = Partial<Values<typeof PAGE_QUERY>>;

/** `after` is the last entry given, by its id: a new entry moves all the others. */
function readPage({ dateFrom, resultsPerPage, pageToken }: PageQuery) {
  if (pageToken === undefined) {
    if (!dateFrom) refuse(400, 'required', 'dateFrom');
    if (!resultsPerPage) refuse(400, 'required', 'resultsPerPage');
    return { since: new Date(dateFrom).toISOString(), size: resultsPerPage };
  }
  if (dateFrom !== undefined || resultsPerPage !== undefined) refuse(400, 'unknown_field', 'dateFrom');
  const [since, size, after] = pageToken.split('/');
  if (!after) refuse(400, 'invalid_page_token', 'pageToken');
  return { since, size: Number(size), after };
}

/** Gives the page that is asked for of entries that are ordered from the newest on. */
export function givePage<Entry extends { id: string }>(
  request: FastifyRequest,
  query: PageQuery,
  entries: Entry[],
  isListed: (entry: Entry, since: string) => boolean,
) {
  if (request.url.includes(':')) refuse(400, 'not_encoded', 'dateFrom');
  const { since, size, after } = readPage(query);
  const start = after ? entries.findIndex(({ id }) => id === after) + 1 : 0;
  const rest = entries.slice(start).filter((entry) => isListed(entry, since));
  const data = rest.slice(0, size);
  return { data, ...(rest.length > size && { nextPageToken: [since, size, data.at(-1)?.id].join('/') }) };
}

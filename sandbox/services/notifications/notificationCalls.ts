import { date, numberInText, optional, text } from '../../checks';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { defineState } from '../../world';
import { seedNotifications } from './notificationSeeds';

const notifications = defineState('notifications', seedNotifications);

/** What a page token holds: the bounds of the first page and the last notification given. */
type Page = [dateFrom: string, size: number, after?: string];

function readPage(query: { dateFrom?: string; resultsPerPage?: number; pageToken?: string }): Page {
  const { dateFrom, resultsPerPage, pageToken } = query;
  if (pageToken === undefined) {
    if (!dateFrom) refuse(400, 'required', 'dateFrom');
    if (!resultsPerPage) refuse(400, 'required', 'resultsPerPage');
    return [dateFrom, resultsPerPage];
  }
  if (dateFrom !== undefined || resultsPerPage !== undefined) refuse(400, 'unknown_field', 'dateFrom');
  const [bound, size, after] = pageToken.split('/');
  if (!after) refuse(400, 'invalid_page_token', 'pageToken');
  return [bound, Number(size), after];
}

export function addNotifications(service: Service): void {
  service.get(
    '/in-app-notifications',
    {
      query: { dateFrom: optional(date), resultsPerPage: optional(numberInText), pageToken: optional(text) },
    },
    ({ query, user, request }) => {
      if (request.url.includes(':')) refuse(400, 'not_encoded', 'dateFrom');
      const [dateFrom, size, after] = readPage(query);
      const all = notifications().filter(
        ({ corporateId, publishedAt }) => corporateId === user.corporateId && publishedAt >= dateFrom,
      );
      const start = after ? all.findIndex(({ id }) => id === after) + 1 : 0;
      const rest = all.slice(start).filter(({ isArchived }) => !isArchived);
      const page = rest.slice(0, size);
      return {
        data: page.map(({ corporateId, isArchived, ...notification }) => notification),
        ...(rest.length > size && { nextPageToken: [dateFrom, size, page.at(-1)?.id].join('/') }),
      };
    },
  );

  service.delete('/in-app-notifications/:notificationId', {}, ({ params, user }) => {
    const notification = notifications().find(
      ({ id, corporateId }) => id === params.notificationId && corporateId === user.corporateId,
    );
    if (!notification) refuse(404, 'invalid_resource_id', params.notificationId);
    // It keeps its place: the next page may be asked for behind it.
    notification.isArchived = true;
  });
}

/*
 * Pages through a company's notifications and archives single ones. Both calls look only at
 * entries with the user's corporateId, so another company's notification gets the same 404 as an
 * unknown id. Deleting merely sets isArchived, which the test handed to givePage then rejects.
 */
import { givePage, PAGE_QUERY } from '../../paging';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { defineState } from '../../world';
import { seedNotifications } from './notificationSeeds';

const notifications = defineState('notifications', seedNotifications);

export function addNotifications(service: Service): void {
  service.get('/in-app-notifications', { query: PAGE_QUERY }, ({ query, user, request }) => {
    const { data, ...token } = givePage(
      request,
      query,
      notifications().filter(({ corporateId }) => corporateId === user.corporateId),
      ({ publishedAt, isArchived }, since) => !isArchived && publishedAt >= since,
    );
    // The company and the archive mark are dropped from the answer; whatever givePage returns
    // besides data is passed on.
    return { data: data.map(({ corporateId, isArchived, ...notification }) => notification), ...token };
  });

  service.delete('/in-app-notifications/:notificationId', {}, ({ params, user }) => {
    const notification = notifications().find(
      ({ id, corporateId }) => id === params.notificationId && corporateId === user.corporateId,
    );
    if (!notification) refuse(404, 'invalid_resource_id', params.notificationId);
    // It keeps its place: the next page may be asked for behind it.
    notification.isArchived = true;
  });
}

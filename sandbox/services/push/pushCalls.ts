import { oneOf, text } from '../../checks';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import './pushControls';
import { findPushPhone, followOpenedPushes, registration } from './pushPhones';

/** Where the back end learns how to reach a phone. */
export function addDeviceTokens(service: Service): void {
  service.patch(
    '/notifications/deviceToken',
    { body: { deviceToken: text, deviceType: oneOf('apple', 'android') } },
    ({ body: { deviceToken }, user }) => {
      if (!deviceToken) refuse(400, 'required', 'deviceToken');
      findPushPhone(deviceToken).sentBy = user.email;
    },
  );
}

/** Plays the push service of a phone for the application in a browser; no other program calls it. */
export function addPushService(service: Service): void {
  service.post('/registrations', { token: 'refused', body: { token: text } }, ({ body }) => {
    findPushPhone(body.token);
    return registration();
  });

  service.get('/opened', { token: 'refused', query: { token: text } }, ({ query, reply }) => {
    reply.type('text/event-stream');
    return followOpenedPushes(query.token);
  });

  service.post('/launches', { token: 'refused', body: { token: text } }, ({ body }) => {
    const phone = findPushPhone(body.token);
    const { launch } = phone;
    // The next start is one without a notification.
    phone.launch = undefined;
    return { notification: launch };
  });
}

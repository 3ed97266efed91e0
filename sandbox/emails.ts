import type { FastifyReply, FastifyRequest } from 'fastify';
import { text } from './checks';
import { html, sendPage } from './html';
import { sendMessage } from './messages';
import { findUser } from './personas';
import type { Service } from './service';

/** Sends an e-mail whose link opens a page under `/emails`, which gets the address and the caller's application. */
export function sendEmailWithLink(request: FastifyRequest, to: string, subject: string, page: string): void {
  const query = new URLSearchParams({ email: to, application: request.headers.origin ?? '' });
  sendMessage('e-mail', to, subject, `/emails/${page}?${query}`);
}

/** Goes on in the application at an address inside it. Only a browser tells where its application is. */
export function openApplication(reply: FastifyReply, application: string, address: string) {
  if (application) return reply.redirect(`${application}/#/${address}`, 303);
  return sendPage(reply, 'C’est fait', html`<p>C’est fait. Vous pouvez revenir dans l’application.</p>`);
}

export function addEmailPages(service: Service): void {
  service.get(
    '/confirm-address',
    { token: 'refused', query: { email: text, application: text } },
    ({ query, reply }) => {
      findUser(query.email).emailVerified = true;
      return openApplication(reply, query.application, 'confirmation-email');
    },
  );
}

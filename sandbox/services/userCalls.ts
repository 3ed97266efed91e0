/*
 * Sends a user the link that confirms the e-mail address, and changes the phone number for whoever
 * holds two tokens, an SMS check's as bearer and an `mfa` one in the body.
 */
import { text } from '../checks';
import { sendEmailWithLink } from '../emails';
import { refuse } from '../refuse';
import type { Service } from '../service';
import { readToken, requireSmsCheck } from '../tokens';

/** What the company service does for the user rather than for the company. */
export function addUserCalls(service: Service): void {
  service.post('/email-verification', {}, ({ user, request }) =>
    sendEmailWithLink(request, user.email, 'Confirmez votre adresse e-mail', 'confirm-address'),
  );

  service.patch(
    '/phone',
    { token: 'unchecked', body: { phoneNumber: text, mfaToken: text } },
    ({ body, request }) => {
      const user = requireSmsCheck(request);
      // Compares the records themselves, which works because both tokens are looked up in the same
      // `users()`.
      if (readToken(body.mfaToken, 'mfa')?.user !== user) refuse(401, 'unauthorized');
      if (!/^\+\d{8,15}$/.test(body.phoneNumber)) refuse(400, 'wrong_type', 'phoneNumber');
      user.phoneNumber = body.phoneNumber;
    },
  );
}

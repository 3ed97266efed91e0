/*
 * Answers the sign-in calls of the application in the identity provider's own shapes. Calls marked
 * "refused" turn away a request with an authorization header, and those marked "unchecked" read
 * the bearer token themselves. For a second factor, a denied refresh yields an mfa_token, with
 * which the application lists or adds an authenticator and has a code sent. The oob_code it gets
 * back returns to the token address together with that code. Importing the controls is enough to
 * add their panel.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { anything, listOf, oneOf, record, text } from '../../checks';
import { sendEmailWithLink } from '../../emails';
import { users } from '../../personas';
import { Refusal } from '../../refuse';
import type { Service } from '../../service';
import { bearerOf, readToken } from '../../tokens';
import { openCompany } from '../corporate/openCompany';
import { deny } from './deny';
import { GRANTS } from './grants';
import './identityControls';
import { addAuthenticator, authenticators, sendSmsCode } from './smsCodes';

const CLAIMS_NAMESPACE = 'https://claims.sandbox.example/';

const SIGN_UP_FIELDS = {
  client_id: text,
  connection: text,
  email: text,
  username: text,
  password: text,
  user_metadata: record({
    firstname: text,
    lastname: text,
    userAcceptsCommercialSolicitation: oneOf('true', 'false'),
    signUpInformation: text,
  }),
};

/**
 * Accepts only tokens of the kind "mfa", so an ordinary access token does not open the calls for
 * the second factor.
 */
function requireMfaToken(request: FastifyRequest) {
  return (
    readToken(bearerOf(request), 'mfa')?.user ?? deny(401, 'invalid_token', 'Unknown or expired mfa_token.')
  );
}

export function addIdentityProvider(service: Service): void {
  service.post('/oauth/token', { token: 'refused', body: anything }, ({ body }) => {
    const { grant_type } = (body ?? {}) as { grant_type?: string };
    // The body is accepted as it comes, because each grant type has its own fields and checks them
    // itself. A missing type is looked up as an empty text and denied like an unknown one.
    const grant = GRANTS[grant_type ?? ''] ?? deny(400, 'unsupported_grant_type', String(grant_type));
    return grant(body);
  });

  service.get('/userinfo', { token: 'unchecked' }, ({ request }) => {
    const { user, sca } =
      readToken(bearerOf(request), 'access') ??
      deny(401, 'invalid_token', 'Unknown or expired access token.');
    const { corporateId, firstname, lastname, phoneNumber } = user;
    // Claims outside the standard ones carry the namespace before their name. They include the
    // device details that were put into the token when it was granted.
    const claims = Object.entries({ corporateId, firstname, lastname, phoneNumber, ...sca });
    return {
      sub: `auth0|${user.id}`,
      email: user.email,
      email_verified: user.emailVerified,
      ...Object.fromEntries(claims.map(([name, value]) => [CLAIMS_NAMESPACE + name, value])),
    };
  });

  service.post('/dbconnections/signup', { token: 'refused', body: SIGN_UP_FIELDS }, ({ body, request }) => {
    // Addresses are compared and stored in lower case, which the password grant relies on when it
    // looks a user up.
    const email = body.email.toLowerCase();
    if (users().some((user) => user.email === email)) {
      throw new Refusal(400, {
        name: 'BadRequestError',
        code: 'invalid_signup',
        description: 'Invalid sign up',
      });
    }
    const id = randomUUID();
    const { firstname, lastname } = body.user_metadata;
    // User and company share the new id, so each sign-up gets a company of its own. The address
    // starts unverified, which does not keep the password grant from giving tokens.
    const user = {
      id,
      email,
      password: body.password,
      description: 'has signed up here',
      corporateId: `corporate-${id}`,
      firstname,
      lastname,
      emailVerified: false,
    };
    users().push(user);
    openCompany(user);
    sendEmailWithLink(request, email, 'Confirmez votre adresse e-mail', 'confirm-address');
    return { _id: id, email, email_verified: false };
  });

  service.post(
    '/dbconnections/change_password',
    { token: 'refused', body: { client_id: text, connection: text, email: text } },
    ({ body, request, reply }) => {
      // Nobody learns here whether an address has an account.
      const user = users().find(({ email }) => email === body.email.toLowerCase());
      if (user) sendEmailWithLink(request, user.email, 'Choisissez un nouveau mot de passe', 'new-password');
      reply.type('text/html');
      return "We've just sent you an email to reset your password.";
    },
  );

  service.get('/v2/logout', { token: 'refused', query: { client_id: text } }, ({ reply }) => {
    reply.type('text/plain');
    return 'OK';
  });

  service.get('/mfa/authenticators', { token: 'unchecked' }, ({ request }) => {
    const user = requireMfaToken(request);
    // Picks three fields, so that the owner's id stays out of the answer.
    return authenticators()
      .filter(({ userId }) => userId === user.id)
      .map(({ id, active, oob_channel }) => ({ id, active, oob_channel }));
  });

  service.post(
    '/mfa/challenge',
    {
      token: 'unchecked',
      body: { client_id: text, mfa_token: text, challenge_type: oneOf('oob'), authenticator_id: text },
    },
    ({ body, request }) => {
      const user = requireMfaToken(request);
      // The owner is compared too, so another user's authenticator counts as unknown.
      const authenticator = authenticators().find(
        ({ id, userId }) => id === body.authenticator_id && userId === user.id,
      );
      return {
        oob_code: sendSmsCode(authenticator ?? deny(400, 'invalid_request', 'Unknown authenticator.')),
      };
    },
  );

  service.post(
    '/mfa/associate',
    {
      token: 'unchecked',
      body: {
        client_id: text,
        authenticator_types: listOf(oneOf('oob')),
        oob_channels: listOf(oneOf('sms')),
        phone_number: text,
      },
    },
    ({ body, request }) => {
      const user = requireMfaToken(request);
      // A plus and 8 to 15 digits without spaces: +33612345678 passes with 11. The check comes
      // first, so a refused number leaves no authenticator behind.
      if (!/^\+\d{8,15}$/.test(body.phone_number)) deny(400, 'invalid_request', 'Invalid phone_number.');
      return { oob_code: sendSmsCode(addAuthenticator(user.id, body.phone_number)) };
    },
  );
}

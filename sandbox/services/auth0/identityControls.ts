/*
 * Adds a panel to the control page from which a tester changes how the identity provider behaves.
 * The panel shows the current state, and its actions change that same state, which the grants read
 * at their next call. A button finds its action by name, so the name given to it must equal a key
 * under actions. The email passed along with a button tells the action which user is meant.
 */
import { addControl, button, table } from '../../controls';
import { html } from '../../html';
import { findUser, users } from '../../personas';
import { tokenSettings } from '../../tokens';
import { secondFactor } from './grants';
import { revokeRefreshTokens, rotation } from './refreshTokens';

addControl({
  title: 'Identity provider',
  render: () => html`
${table(
  ['User', 'Address', 'Refresh tokens'],
  users().map(({ email, emailVerified }) => [
    email,
    html`${emailVerified ? 'verified' : 'not verified'} ${button('switch-email-verified', 'Change', { email })}`,
    button('revoke-refresh-tokens', 'Revoke', { email }),
  ]),
)}
${button(
  'set-token-lifetime',
  'Use for new tokens',
  {},
  html`Access tokens live <input name="seconds" type="number" value="${tokenSettings().lifetimeInSeconds}"> seconds`,
)}
<p>A refresh gives ${rotation().isOn ? 'a new' : 'no new'} refresh token. ${button('switch-rotation', 'Change')}</p>
<p>A second factor is ${secondFactor().isAsked ? 'asked for' : 'never asked for'}. ${button('switch-second-factor', 'Change')}</p>`,
  actions: {
    'switch-email-verified': ({ email }) => {
      const user = findUser(email);
      user.emailVerified = !user.emailVerified;
    },
    'revoke-refresh-tokens': ({ email }) => revokeRefreshTokens(findUser(email).id),
    'switch-rotation': () => {
      rotation().isOn = !rotation().isOn;
    },
    'switch-second-factor': () => {
      secondFactor().isAsked = !secondFactor().isAsked;
    },
    'set-token-lifetime': ({ seconds }) => {
      // Form fields arrive as text, while the lifetime is kept as a number.
      tokenSettings().lifetimeInSeconds = Number(seconds);
    },
  },
});

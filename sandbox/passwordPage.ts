import { text } from './checks';
import { openApplication } from './emails';
import { html, sendPage } from './html';
import { findUser } from './personas';
import type { Service } from './service';
import { unlock } from './services/auth0/grants';

/** The provider's page for a new password, which the application never gets to see. */
export function addPasswordPage(service: Service): void {
  const query = { email: text, application: text };

  service.get('/new-password', { token: 'refused', query }, ({ query: { email }, reply }) =>
    sendPage(
      reply,
      'Nouveau mot de passe',
      // The form goes to the page's own address.
      html`<form method="post">
<p><label>Nouveau mot de passe pour ${findUser(email).email}
<input name="password" type="password" minlength="8" required autofocus></label></p>
<button>Enregistrer</button>
</form>`,
    ),
  );

  service.post(
    '/new-password',
    { token: 'refused', query, body: { password: text } },
    ({ query: { email, application }, body, reply }) => {
      findUser(email).password = body.password;
      unlock(email);
      return openApplication(reply, application, 'confirmation-changement-mot-de-passe');
    },
  );
}

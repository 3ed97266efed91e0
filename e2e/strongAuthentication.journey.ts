/*
 * Checks how a phone becomes the main one, and how sign-ins, payments and transfers from anywhere
 * are then confirmed or refused on it. enrol takes a page from the landing screen to the account
 * as the main phone, and openOtherPhone gives pages whose sign-in has to wait for an answer. The
 * sandbox tells the codes, decides how biometrics respond and lists the requests as approvals. How
 * biometrics respond is set before the application opens wherever a journey depends on it during
 * enrolment.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Sandbox } from '../sandbox/startSandbox';
import { journey } from './journey';
import { fillSignIn, signInFromLanding } from './signIn';
import { openTransfers, send } from './transfers';

const SACHA = 'sacha@mail.example';
const PIN = '730164';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/** The boxes only show the code: it's typed in a field that can't be seen. */
async function typeCode(page: Page, code: string): Promise<void> {
  // Keys go to whatever has the focus, so digits typed too early would be lost. The wait asks for
  // attached, as the default, visible, might never come for such a field.
  await page.locator('input:focus').waitFor({ state: 'attached' });
  await page.keyboard.type(code, { delay: 20 });
}

/** On the main phone, to confirm an answer. */
async function typePin(page: Page, code = PIN): Promise<void> {
  await typeCode(page, code);
  // An answer is sent by this press. During enrolment no button follows typeCode: the sixth digit
  // is enough.
  await button(page, 'Valider').click();
}

/**
 * Looks up to 50 times, 100 ms apart, so for five seconds and the time of the calls, and then
 * throws. It reads the first message only: one without six digits would make it fail at once
 * instead of waiting for the next.
 */
async function readSmsCode(sandbox: Sandbox): Promise<string> {
  // The page may tell of the message before it is there.
  for (let attempt = 0; attempt < 50; attempt++) {
    const [message] = await sandbox.state('messages');
    if (message) return message.text.match(/\d{6}/)[0];
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error('No code was sent.');
}

/** Signs in, and makes this phone the main one. */
async function enrol(page: Page, sandbox: Sandbox, biometrics: 'Oui' | 'Pas pour le moment'): Promise<void> {
  // signIn would wait for the home tab in vain, because this user is first asked to secure the
  // account.
  await signInFromLanding(page, SACHA);
  await button(page, 'Sécuriser mon compte').click();
  await page.getByText("Nous l'avons envoyé au +33").waitFor();
  await typeCode(page, await readSmsCode(sandbox));
  await button(page, 'Choisir cet appareil').click();
  await heading(page, 'Choisissez votre code de sécurité').waitFor();
  await typeCode(page, PIN);
  await heading(page, 'Confirmez votre code de sécurité').waitFor();
  await typeCode(page, PIN);
  await button(page, biometrics).click();
  await button(page, 'Accéder à mon compte').click();
  await page.getByText('+5 600').waitFor();
}

journey('my main phone', {}, async ({ page, open, sandbox }) => {
  await sandbox.act('set-biometrics', { answer: 'not recognised' });
  await open();
  await signInFromLanding(page, SACHA);
  await button(page, 'Sécuriser mon compte').click();

  await page.getByText("Nous l'avons envoyé au +33").waitFor();
  // A code that can't be right by chance: 000000, or 000001 if 000000 is the one that was sent.
  await typeCode(page, (await readSmsCode(sandbox)) === '000000' ? '000001' : '000000');
  await heading(page, 'Ce code est incorrect').waitFor();
  // Typed only after the refusal is in view, or these digits could join the wrong ones. The code
  // sent before is still good after one mistake.
  await typeCode(page, await readSmsCode(sandbox));

  await button(page, 'Choisir cet appareil').click();
  await heading(page, 'Choisissez votre code de sécurité').waitFor();
  // Refused for being too easy, which leaves the user at the first of the two steps, so PIN is
  // then typed twice: chosen, and confirmed.
  await typeCode(page, '111111');
  await page.getByText('Ce code est trop facile à deviner.').waitFor();
  await typeCode(page, PIN);
  await heading(page, 'Confirmez votre code de sécurité').waitFor();
  // Differs from PIN in its last digit. The choice itself outlasts the mismatch: PIN is typed once
  // more, not twice, before biometrics are offered.
  await typeCode(page, '730165');
  await page.getByText('Les deux codes sont différents.').waitFor();
  await typeCode(page, PIN);

  // Biometrics don't recognise the user here, so saying yes doesn't end the step, and the button
  // that declines is still there.
  await button(page, 'Oui').click();
  await button(page, 'Pas pour le moment').click();
  // Only one request fails, so the same button works at the second press, with no need to enrol
  // again.
  await sandbox.fail({ path: '/auth0/userinfo', status: 503, once: true });
  await button(page, 'Accéder à mon compte').click();
  await page.getByText('Une erreur est survenue, veuillez réessayer ultérieurement.').waitFor();
  await button(page, 'Accéder à mon compte').click();
  await page.getByText('+5 600').waitFor();

  await button(page, 'Comptes').click();
  await button(page, 'Virement').click();
  await page.getByText('Nouveau virement').click();
  await heading(page, 'Bénéficiaire').waitFor();
});

journey('two phones', {}, async ({ page: main, open, openOtherPhone, sandbox }) => {
  /** The main phone looks for requests every ten seconds. */
  const openRequest = () => main.getByText(/vous tentiez de vous connecter/).click({ timeout: 30_000 });
  // Both answers have to be proved: a refusal asks for the code just as a confirmation does.
  const answer = async (name: string, code = PIN) => {
    await button(main, name).click();
    await main.getByText('Saisissez votre code de sécurité').waitFor();
    await typePin(main, code);
  };
  await open();
  await enrol(main, sandbox, 'Pas pour le moment');
  // Read after enrol, which makes this phone the main one. Without an entry for the user there
  // would be nothing to take apart, and the line would throw.
  const [{ deviceName: mainName }] = (await sandbox.state('mainPhones')).filter(
    ({ userId }: { userId: string }) => userId === 'user-sacha',
  );

  const second = await openOtherPhone();
  await signInFromLanding(second, SACHA);
  await second.getByText(mainName).waitFor();
  await openRequest();
  // A wrong code doesn't use up the request: the next one is typed in the same place, without
  // pressing the button again.
  await answer('Confirmer la connexion', '000007');
  await main.getByText('Ce code de sécurité est incorrect.').waitFor();
  await typePin(main);
  await heading(main, 'Connexion confirmée').waitFor();
  await button(main, "C'est noté !").click();
  await heading(second, 'Connexion confirmée').waitFor();
  await button(second, "C'est noté !").click();
  await second.getByText('+5 600').waitFor();

  const third = await openOtherPhone();
  await signInFromLanding(third, SACHA);
  await third.getByText(mainName).waitFor();
  await openRequest();
  await answer('Refuser la connexion');
  await heading(third, 'Connexion refusée').waitFor();
  await button(third, "C'est noté").click();

  // The refusal has brought this phone back to the sign-in form and not to the landing screen, so
  // the form is filled in directly.
  await fillSignIn(third, SACHA);
  await third.getByText(mainName).waitFor();
  await button(third, 'Nous contacter').click();
  // Three sign-ins have asked by now, and the first in the list must be the one still waiting. To
  // expire another would leave this phone as it is.
  const [{ id }] = await sandbox.state('approvals');
  await sandbox.act('expire', { id });
  // Attached is all that can be asked while the contact page may cover the heading. The trial
  // click at the end shows that closing that page uncovers it.
  await third.getByText('Demande de connexion expirée').waitFor({ state: 'attached' });
  await button(third, 'Fermer').click();
  await heading(third, 'Demande de connexion expirée').click({ trial: true });
});

journey('my transfer, not one from another phone', {}, async ({ page, open, openOtherPhone, sandbox }) => {
  const prepare = async (phone: Page, receiver: RegExp) => {
    await openTransfers(phone, 'Nouveau virement');
    await phone.getByRole('button', { name: receiver }).click();
    await send(phone, '49,90');
  };
  await sandbox.act('set-biometrics', { answer: 'accepts' });
  await open();
  await enrol(page, sandbox, 'Oui');
  const other = await openOtherPhone();
  await signInFromLanding(other, SACHA);
  await heading(other, 'Continuez sur votre appareil de confiance').waitFor();
  const [{ id }] = await sandbox.state('approvals');
  // The sandbox approves this sign-in by itself, so nothing has to be answered on the main phone.
  await sandbox.act('approve', { id });
  await button(other, "C'est noté !").click();
  // This transfer gets no answer, so its request is still waiting when the main phone sends one of
  // the same amount. Only the beneficiary tells the two apart.
  await prepare(other, /Papeterie du Marché/);
  await other.getByText(/^Pour votre sécurité, confirmez ce virement/).waitFor();

  await sandbox.act('set-requests', { delay: '3000' });
  await prepare(page, /Hélène Ménard/);
  await page.getByText('Votre virement de 49,90€ à Hélène Ménard est parti.').waitFor();

  const transactions: { amount: number; counterpartyName: string }[] = Object.values(
    await sandbox.state('transactions'),
  ).flat() as never;
  const approvals: { answer?: string; operation: { beneficiaryName?: string } }[] =
    await sandbox.state('approvals');
  // The transactions of all accounts are put into one list, and -49.9 is an outgoing 49,90€. Both
  // phones ordered that amount, but only the main phone's transfer may have been booked.
  assert.deepEqual(
    transactions.filter(({ amount }) => amount === -49.9).map(({ counterpartyName }) => counterpartyName),
    ['Hélène Ménard'],
  );
  // The other phone's request must be left without an answer, neither approved along with the
  // first nor refused.
  assert.deepEqual(
    approvals.filter(({ answer }) => !answer).map(({ operation }) => operation.beneficiaryName),
    ['Papeterie du Marché'],
  );
});

journey('not me', {}, async ({ page, open, sandbox }) => {
  const userId = 'user-sacha';
  await sandbox.act('set-biometrics', { answer: 'accepts' });
  await open();
  await enrol(page, sandbox, 'Oui');

  await sandbox.act('ask-approval', { userId, operation: 'onlinePayment' });
  await page.getByText(/vous ayez effectué une transaction/).click({ timeout: 30_000 });
  await page.getByText('12,50$').waitFor();
  await sandbox.act('ask-approval', { userId, operation: 'paymentRequest' });
  const [{ token }] = await sandbox.state('pushPhones');
  // Opened while the payment is still in view: the transfer has to take its place, and the
  // payment's request comes back later in the journey.
  await sandbox.act('open-push', { token, push: 'operation to approve' });
  await page.getByText('320,00€').waitFor();
  await page.getByText('12,50$').waitFor({ state: 'detached' });
  await button(page, 'Refuser le virement').click();
  await heading(page, 'Virement refusé').waitFor();
  await button(page, "C'est noté").click();

  // Biometrics were accepted during enrolment and are cancelled from now on, so the refusal falls
  // back on the security code.
  await sandbox.act('set-biometrics', { answer: 'cancels' });
  await page.getByText(/vous ayez effectué une transaction/).click();
  await button(page, 'Refuser le paiement').click();
  // The first two wrong codes are refused and another may follow. The third, 000003, blocks the
  // confirmations.
  for (const code of ['000001', '000002']) {
    await typePin(page, code);
    await page.getByText('Ce code de sécurité est incorrect.').waitFor();
  }
  await typePin(page, '000003');
  await heading(page, 'Vos confirmations sont bloquées').waitFor();
  await button(page, 'Nous contacter').click();
  await heading(page, 'Vos confirmations sont bloquées').waitFor({ state: 'hidden' });
});

/*
 * Follows a new customer from the landing page to a confirmed SEPA mandate, then signs in once
 * more. The confirmation stays locked until the terms are ticked, and its first attempt meets a
 * server error.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { signInAgain, signInFromLanding } from './signIn';

const EMAIL = 'ines@mail.example';

journey('the mandate that pays for the management tools', {}, async ({ page, open, sandbox }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const confirmation = button('Valider le mandat SEPA');
  const terms = page.getByRole('checkbox');
  await open();
  await signInFromLanding(page, EMAIL);
  await button('Voir le mandat SEPA').click();
  await page.getByText('FR76 9990 3001 5000 0400 1234 502').waitFor();
  assert.equal(await confirmation.isDisabled(), true);

  // The wait starts before the click, or a quick popup could be missed.
  const brochure = page.waitForEvent('popup');
  await page.getByText('Voir les conditions tarifaires').click();
  assert.match((await brochure).url(), /Conditions%20tarifaires$/);
  // Reading the conditions must not tick the box.
  assert.equal(await terms.isChecked(), false);

  // Near the top left corner, where Playwright would otherwise take the centre.
  await terms.click({ position: { x: 20, y: 10 } });
  await sandbox.fail({ method: 'POST', path: '/billing/*', status: 500, once: true });
  await confirmation.click();
  await page.getByText("Les informations n'ont pas pu être chargées").waitFor();
  await confirmation.click();
  await button('Découvrir Zelto Gestion').click();
  await button('Accueil').waitFor();
  const { 'corporate-ines': company } = await sandbox.state('companies');
  // One failed and one successful attempt must leave a single payment method.
  assert.equal(company.paymentMethodIds.length, 1);

  await signInAgain(page, EMAIL);
});

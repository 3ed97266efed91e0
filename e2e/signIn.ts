import type { Page } from 'playwright-core';
import { PASSWORD } from '../sandbox/personas';

export async function fillSignIn(page: Page, email: string, password = PASSWORD): Promise<void> {
  await page.getByLabel('Votre adresse e-mail*').fill(email);
  await page.getByLabel('Votre mot de passe*').fill(password);
  await page.getByRole('button', { name: 'Connexion', exact: true }).click();
}

/** From the landing screen to the home tab, for journeys that begin there. */
export async function signIn(page: Page, email = 'camille@mail.example'): Promise<void> {
  await page.getByRole('button', { name: 'Se connecter' }).click();
  await fillSignIn(page, email);
  await page.getByRole('button', { name: 'Accueil' }).waitFor();
}

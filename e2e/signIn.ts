import type { Page } from 'playwright-core';
import { PASSWORD } from '../sandbox/personas';

export async function fillSignIn(page: Page, email: string, password = PASSWORD): Promise<void> {
  await page.getByLabel('Votre adresse e-mail*').fill(email);
  await page.getByLabel('Votre mot de passe*').fill(password);
  await page.getByRole('button', { name: 'Connexion', exact: true }).click();
}

/** From the landing screen to whatever awaits the user first. */
export async function signInFromLanding(page: Page, email: string): Promise<void> {
  await page.getByRole('button', { name: 'Se connecter' }).click();
  await fillSignIn(page, email);
}

/** From the landing screen to the home tab, for journeys that begin there. */
export async function signIn(page: Page, email = 'camille@mail.example'): Promise<void> {
  await signInFromLanding(page, email);
  await page.getByRole('button', { name: 'Accueil' }).waitFor();
}

/** Starts the application anew, and comes back to the home tab. */
export async function signInAgain(page: Page, email: string): Promise<void> {
  await page.reload();
  await page.getByRole('button', { name: 'Connexion', exact: true }).waitFor();
  await fillSignIn(page, email);
  await page.getByRole('button', { name: 'Accueil' }).waitFor();
}

import { PASSWORD } from '../sandbox/personas';
import type { User } from './device/createUser';

/** From the landing screen to whatever awaits the user first. */
export async function enterCredentials(user: User, email: string): Promise<void> {
  await user.press('Se connecter');
  await user.fill('Votre adresse e-mail*', email);
  await user.fill('Votre mot de passe*', PASSWORD);
  await user.press('Connexion');
}

/** From the landing screen to the home tab. */
export async function signIn(user: User, email = 'camille@mail.example'): Promise<void> {
  await enterCredentials(user, email);
  // The phone offers its finger or face for the next time.
  await user.press('Pas pour le moment');
  await user.see('Accueil');
  await user.settle();
}

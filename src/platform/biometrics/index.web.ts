/*
 * Plays biometrics in a browser. Both exported functions ask the sandbox afresh, so its answer may
 * change between the check and the prompt.
 */
import { SETTINGS } from '@/settings';
import { BiometricsRefusal } from './BiometricsRefusal';

const TIME_LIMIT = 5000;

type Answer = 'none' | 'accepts' | 'cancels' | 'not recognised' | 'prompt breaks';

/** A browser asks the sandbox, so that the ways through a finger or a face can be tried. */
async function getAnswer(): Promise<Answer> {
  try {
    const reply = await fetch(`${SETTINGS.VENDORS_HOST}/biometrics`, {
      signal: AbortSignal.timeout(TIME_LIMIT),
    });
    return (await reply.json()).answer;
  } catch {
    // A failed request, a reply slower than five seconds or one that is not JSON counts as nothing
    // enrolled.
    return 'none';
  }
}

const REFUSALS = {
  none: 'not_enrolled',
  cancels: 'user_cancel',
  'not recognised': 'authentication_failed',
};

export const hasBiometrics = async (): Promise<boolean> => (await getAnswer()) !== 'none';

export async function askForBiometrics(): Promise<void> {
  const answer = await getAnswer();
  if (answer === 'accepts') return;
  // Not a `BiometricsRefusal`, so that callers can tell a broken prompt from a no.
  if (answer === 'prompt breaks') throw new Error('the prompt has broken');
  throw new BiometricsRefusal(REFUSALS[answer]);
}

import { SETTINGS } from '@/settings';

const TIME_LIMIT = 5000;

/** A browser asks the sandbox, so that the ways through a finger or a face can be tried. */
async function getAnswer(): Promise<'none' | 'accepts' | 'cancels'> {
  try {
    const reply = await fetch(`${SETTINGS.VENDORS_HOST}/biometrics`, {
      signal: AbortSignal.timeout(TIME_LIMIT),
    });
    return (await reply.json()).answer;
  } catch {
    return 'none';
  }
}

export const hasBiometrics = async (): Promise<boolean> => (await getAnswer()) !== 'none';

export async function askForBiometrics(): Promise<void> {
  if ((await getAnswer()) !== 'accepts') throw new Error('user_cancel');
}

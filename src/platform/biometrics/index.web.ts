/** A browser asks with a plain question, so that the ways through a finger or a face can be tried. */
export const hasBiometrics = async (): Promise<boolean> => true;

export async function askForBiometrics(prompt: string): Promise<void> {
  if (!window.confirm(prompt)) throw new Error('user_cancel');
}

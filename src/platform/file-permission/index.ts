/**
 * Asks nobody, and gives the same word as Android's request does for a yes.
 */
export const askToWriteFiles = async (): Promise<string> => 'granted';

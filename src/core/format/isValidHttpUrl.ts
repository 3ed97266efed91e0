/** Whether a text is a complete web address, and not, for instance, one of the application's own links. */
export function isValidHttpUrl(text: string): boolean {
  try {
    return ['http:', 'https:'].includes(new URL(text).protocol);
  } catch {
    return false;
  }
}

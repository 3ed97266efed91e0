const KEY = 'BROWSER_NAME';

/** Each profile of a browser counts as a phone of its own, and keeps a name of its own. */
export async function getDeviceName(): Promise<string> {
  const known = localStorage.getItem(KEY);
  if (known) return known;
  const made = `Navigateur ${100 + Math.floor(Math.random() * 900)}`;
  localStorage.setItem(KEY, made);
  return made;
}

/** Compares versions such as "2.10.1" piece by piece. A published one that is not made of numbers counts as newer. */
export function isNewer(published: string, installed: string): boolean {
  if (published === installed) return false;
  const ours = installed.split('.').map(Number);
  const theirs = published.split('.').map(Number);
  if (theirs.some(Number.isNaN)) return true;
  const changed = theirs.findIndex((piece, index) => piece !== (ours[index] ?? 0));
  return changed !== -1 && theirs[changed] > (ours[changed] ?? 0);
}

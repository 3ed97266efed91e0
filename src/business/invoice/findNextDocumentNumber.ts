/** Counts the last letter or digit up by one and carries to the left. Letters that would need another start over: ZZ, AA. */
function alphaNumericIncrementer(run: string): string {
  if (!run) return '01';
  if (/^9+$/.test(run)) return `1${run.replaceAll('9', '0')}`;
  const upperCase = run.toUpperCase();
  const head = upperCase.replace(/[9Z]+$/, '');
  const carried = upperCase.slice(head.length).replaceAll('9', '0').replaceAll('Z', 'A');
  if (!head) return carried;
  return head.slice(0, -1) + String.fromCharCode(head.charCodeAt(head.length - 1) + 1) + carried;
}

/** The number to propose after the last one: only its last run of letters and digits moves. */
export function findNextDocumentNumber(last?: string | null): string {
  if (!last) return `${new Date().getFullYear()}-01`;
  const prefix = last.replace(/[A-Za-z0-9]+$/, '');
  return prefix + alphaNumericIncrementer(last.slice(prefix.length));
}

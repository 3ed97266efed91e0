/** Of the first two words, in the case in which they were typed. */
export function getInitials({ nameAccount = '' }: { nameAccount?: string }): string {
  const words = nameAccount.split(' ');
  return words
    .slice(0, 2)
    .map((word) => word.charAt(0))
    .join('');
}

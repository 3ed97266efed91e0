/** The first letters of the first words, in capitals. Two spaces in a row hold an empty word, which counts. */
export const takeInitials = (text = '', count = 2): string =>
  text
    .trim()
    .split(' ')
    .slice(0, count)
    .map((word) => word.charAt(0).toUpperCase())
    .join('');

/** "+33 6 12 34 56 78", on one line; a number of another country stays as it is. */
export const formatPhoneNumber = (international: string) =>
  international.replace(/^(\+33)(\d)(\d\d)(\d\d)(\d\d)(\d\d)$/, '$1\u00a0$2\u00a0$3\u00a0$4\u00a0$5\u00a0$6');

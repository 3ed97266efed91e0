/** A French IBAN whose two pairs of check digits are right. */
export function makeIban(bank: string, branch: string, account: string): string {
  const paddedAccount = account.padStart(11, '0');
  const weighted = 89n * BigInt(bank) + 15n * BigInt(branch) + 3n * BigInt(paddedAccount);
  const content = `${bank}${branch}${paddedAccount}${checkDigits(97n - (weighted % 97n))}`;
  // "FR00" behind the content, its letters as numbers.
  return `FR${checkDigits(98n - (BigInt(`${content}152700`) % 97n))}${content}`;
}

const checkDigits = (value: bigint) => String(value).padStart(2, '0');

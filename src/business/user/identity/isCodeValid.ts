/**
 * Turns down a PIN that is empty, repeats a single character or stands in a list of easily guessed
 * ones. Neither the length nor the kind of characters is checked.
 */
const WEAK_SIX_DIGITS = [
  '012345',
  '123456',
  '234567',
  '345678',
  '456789',
  '567890',
  '098765',
  '987654',
  '876543',
  '765432',
  '654321',
  '543210',
  '121212',
];

const WEAK_FOUR_DIGITS = [
  '0123',
  '1234',
  '2345',
  '3456',
  '4567',
  '5678',
  '6789',
  '7890',
  '0987',
  '9876',
  '8765',
  '7654',
  '6543',
  '5432',
  '4321',
  '3210',
  '1212',
  '1004',
  '6969',
  '2000',
  '2015',
];

/** Whether a PIN that the user chose is hard enough to guess. */
export function isCodeValid(code: string): boolean {
  // Lengths other than six all fall to the four-digit list.
  const weakCodes = code.length === 6 ? WEAK_SIX_DIGITS : WEAK_FOUR_DIGITS;
  return new Set(code).size > 1 && !weakCodes.includes(code);
}

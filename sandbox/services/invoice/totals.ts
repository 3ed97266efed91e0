/** Whole cents. */
export interface Totals {
  totalWithoutVAT: number;
  totalVAT: number;
  totalWithVAT: number;
}

interface Priced {
  quantity: number;
  unitPriceWithoutVAT: number;
  VATRate: number;
}

export function withTotals<Line extends Priced>(line: Line): Line & Totals {
  const price = line.quantity * line.unitPriceWithoutVAT;
  const totalWithoutVAT = Math.round(price);
  // Both totals are rounded from the same exact price, and the VAT is their difference, so the
  // three always add up: 1.5 x 333 at 0.2 gives 500, 599 and 99.
  const totalWithVAT = Math.round(price * (1 + line.VATRate));
  return { ...line, totalWithoutVAT, totalWithVAT, totalVAT: totalWithVAT - totalWithoutVAT };
}

/** In euros and rounded once, by the exact value: any other way is a cent off what the editor shows. */
function sum(amounts: number[], discountRate: number): number {
  const euros = amounts
    .map((cents) => cents / 100)
    .reduce((total, amount) => total + (amount - amount * discountRate), 0);
  // Lines of 999 and 500 with a discount of 0.1 make 13.491 euros, then 13.49, then 1349. The
  // outer rounding removes the floating-point noise of the multiplication.
  return Math.round(Number(euros.toFixed(2)) * 100);
}

export function addUp(lines: Totals[], discountRate = 0): Totals {
  const totalWithoutVAT = sum(
    lines.map((line) => line.totalWithoutVAT),
    discountRate,
  );
  const totalWithVAT = sum(
    lines.map((line) => line.totalWithVAT),
    discountRate,
  );
  return { totalWithoutVAT, totalWithVAT, totalVAT: totalWithVAT - totalWithoutVAT };
}

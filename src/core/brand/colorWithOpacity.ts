/** `color` is a "#RRGGBB" colour, `opacity` a number from 0 to 1. */
export function colorWithOpacity(color: string, opacity: number): string {
  const [red, green, blue] = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  return `rgba(${red},${green},${blue},${opacity})`;
}

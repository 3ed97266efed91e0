const DAY = 24 * 60 * 60 * 1000;

/** At noon UTC, which is the same day wherever France has a clock. */
export function dueDateOf(validatedAt: string, days: number): string {
  const day = new Date(Date.parse(validatedAt) + days * DAY).toISOString().slice(0, 'YYYY-MM-DD'.length);
  return `${day}T12:00:00.000Z`;
}

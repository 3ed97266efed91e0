/** The incoming records before the held ones, each once. What is held and comes again is replaced. */
export function mergeById<Item extends { id: string }>(incoming: Item[], held: Item[]): Item[] {
  const merged = new Map<string, Item>();
  for (const item of [...incoming, ...held]) if (!merged.has(item.id)) merged.set(item.id, item);
  return [...merged.values()];
}

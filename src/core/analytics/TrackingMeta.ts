/** Marks an action for the product analytics. */
export type TrackingMeta = { track: true; eventType: string; eventData?: unknown };

export const addTrackingMeta = (eventType: string, eventData?: unknown): TrackingMeta => ({
  track: true,
  eventType,
  eventData,
});

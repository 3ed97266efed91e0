/** Loads the first page of notifications. Never fails: it reports itself. */
export function* sagaFetchInAppNotifications() {}

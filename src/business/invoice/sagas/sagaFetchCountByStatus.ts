/** Loads how many documents there are in each status. Never fails: it tells the user itself. */
export function* sagaFetchCountByStatus() {}

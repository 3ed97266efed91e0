/** Loads the company's standing with the declaration service; a company without one is no failure. */
export function* sagaFetchCorporateTdaeInfo() {}

/** Loads the company's declarations. */
export function* sagaFetchCorporateRecords() {}

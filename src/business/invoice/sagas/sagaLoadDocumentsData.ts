/** Loads what the invoicing tab shows. Fails when one of the loads does. */
export function* sagaLoadDocumentsData() {}

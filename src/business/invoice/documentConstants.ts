export const EnumDocumentType = { INVOICE: 'INVOICE', ESTIMATE: 'ESTIMATE' } as const;
export type EnumDocumentType = keyof typeof EnumDocumentType;

/** The two parts of the customer book. */
export const EnumCustomerStatus = { active: 'active', archived: 'archived' } as const;
export type EnumCustomerStatus = keyof typeof EnumCustomerStatus;

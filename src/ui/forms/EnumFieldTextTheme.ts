/**
 * One name for both the values and their union type.
 */
export const EnumFieldTextTheme = { default: 'default', small: 'small' } as const;

export type EnumFieldTextTheme = (typeof EnumFieldTextTheme)[keyof typeof EnumFieldTextTheme];

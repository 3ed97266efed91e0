/**
 * The key and its string are the same, and the header's settings icon takes that string as its
 * testID.
 */
export const EnumHomeTestIds = { SETTINGS_BTN: 'SETTINGS_BTN' } as const;

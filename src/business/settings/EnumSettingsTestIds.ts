/** How automated tests of the phone applications find these elements. */
export const EnumSettingsTestIds = { SCROLLVIEW: 'SCROLLVIEW', LOGOUT_BTN: 'LOGOUT_BTN' } as const;

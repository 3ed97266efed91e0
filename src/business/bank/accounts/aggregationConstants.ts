/** What the choice of a bank's entry leads to: its connection, or the list of its branches. */
export const EnumProviderType = { single: 'single', branch: 'branch' } as const;
export type EnumProviderType = keyof typeof EnumProviderType;

export const EnumProviderFilters = { ManagementToolsOnboarding: 'ManagementToolsOnboarding' } as const;
export type EnumProviderFilters = keyof typeof EnumProviderFilters;

/** What the connector is opened for: a new bank, or new credentials for an account. */
export const EnumWidgetType = {
  AddConnection: 'add_connection',
  EditCredentials: 'edit_credentials',
} as const;
export type EnumWidgetType = (typeof EnumWidgetType)[keyof typeof EnumWidgetType];

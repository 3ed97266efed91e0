/** How a row of a list looks. */
export const EnumListItemVariant = {
  default: 'default',
  danger: 'danger',
  alert: 'alert',
  action: 'action',
  transparent: 'transparent',
  included: 'included',
  notIncluded: 'notIncluded',
  bigSubtitle: 'bigSubtitle',
} as const;

export type EnumListItemVariant = (typeof EnumListItemVariant)[keyof typeof EnumListItemVariant];

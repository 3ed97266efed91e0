/** Element identifiers that the kit's shared components carry. */
export const EnumCommonTestIds = {
  modalBackIcon: 'modalBackIcon',
  keyboardAwareWrapper: 'keyboardAwareWrapper',
} as const;

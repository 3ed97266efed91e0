/**
 * Answers no to both questions without asking the user anything.
 */
export const trackingPermission = {
  isGranted: async () => false,
  ask: async () => false,
};

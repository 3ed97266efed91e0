/** STAND-IN useNotificationRedirection */
export function useNotificationRedirection(): void {}

/** STAND-IN useHandleNotificationOpened */
export function useHandleNotificationOpened(): void {}

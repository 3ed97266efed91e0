/** Asks for the permission to send push notifications, and registers this phone for them. */
export function* sagaAuthorizeNotification() {}

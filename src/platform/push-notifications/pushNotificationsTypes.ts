/** A notification from afar that the user has opened. Nothing of what it carries is certain. */
export type PushNotification = {
  data?: unknown;
  /** What an iPhone shows of it, which carries data of its own. */
  alert?: unknown;
};

export type PushNotifications = {
  /** Registers this phone, and gives the token by which it can be reached. It may never answer. */
  setup: () => Promise<string>;
  /** Reports each notification that the user opens. What arrives meanwhile shows nothing. Gives back what ends it. */
  followOpened: (onOpened: (notification: PushNotification) => void) => () => void;
  /** The notification that started the application, if one did: each is given once. */
  getLaunchNotification: () => Promise<PushNotification | undefined>;
};

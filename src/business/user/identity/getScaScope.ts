/** What every sign-in asks for. */
export const AUTH0_SCOPE = 'openid profile email offline_access';

type ScaScope = { scope?: string; deviceName?: string; deviceSerialNumber?: string; actionId?: string };

/**
 * The scope of a sign-in or refresh. Through it the provider learns which phone asks and which approval it rests on;
 * it reads the items as they are written here, blanks included.
 */
export function getScaScope({ scope, deviceName, deviceSerialNumber, actionId }: ScaScope): string {
  const items = [
    deviceSerialNumber && ` deviceSerialNumber:${deviceSerialNumber}`,
    deviceName && ` deviceName:${encodeURI(deviceName)}`,
    actionId && ` actionId:${actionId}`,
  ];
  return `${scope || AUTH0_SCOPE} ${items.filter(Boolean).join('')}`;
}

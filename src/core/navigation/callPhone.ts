import { openURL } from '@/core/navigation/navigationHelpers';

/** Has the phone call a number, once its owner confirms. iOS refuses an address with spaces. */
export const callPhone = (number: string) => openURL(`tel:${number.replace(/\s/g, '')}`);

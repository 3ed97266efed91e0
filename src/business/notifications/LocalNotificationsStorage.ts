/*
 * Remembers which cards of the home page were dismissed, one stored flag for each key.
 */
import { ZeltoStorage } from '@/core/storage/ZeltoStorage';

/** The cards of the home page that a user can dismiss. */
export const LOCAL_NOTIFICATIONS_STORAGE_KEYS = [
  'CONFIGURATION_DOCUMENTS_NOTIFICATION',
  'OPEN_PRO_ACCOUNT_NOTIFICATION',
  'CREATE_DOCUMENT_NOTIFICATION',
  'MANAGE_ACCOUNTING_NOTIFICATION',
  'DISCOVER_TDAE_NOTIFICATION',
] as const;

/**
 * Derived from the list, so a key added there is accepted here at once.
 */
export type LocalNotificationKey = (typeof LOCAL_NOTIFICATIONS_STORAGE_KEYS)[number];

/**
 * The keys go to the storage as they are: after a renaming, a dismissed card would count as not
 * dismissed. Any falsy value reads as not dismissed.
 */
export const LocalNotificationsStorage = {
  hasDeleted: async (key: LocalNotificationKey) => Boolean(await ZeltoStorage.getItem(key)),
  delete: (key: LocalNotificationKey) => ZeltoStorage.setItem(key, true),
};

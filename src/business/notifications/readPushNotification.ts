/*
 * Turns the raw data of a push notification into a `Redirection`, by a separate way for each
 * platform. An operation to approve goes before a plain redirection, which is read only if no
 * `messageId` is found. The input comes from outside, so every step takes `unknown` and falls back
 * to empty values.
 */
import { Platform } from 'react-native';
import { NOTIFICATION_REDIRECTIONS } from '@/business/notifications/notificationConstants';
import type { Redirection } from '@/business/notifications/notificationSlice';
import type { PushNotification } from '@/platform/push-notifications/pushNotificationsTypes';

/**
 * `typeof` gives "object" for null and arrays too, so both are ruled out and become an empty
 * record.
 */
const asRecord = (value: unknown) =>
  (value && typeof value === 'object' && !Array.isArray(value) ? value : {}) as Record<string, unknown>;
const asText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

function parse(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    // `asRecord` turns this into an empty record, so a missing or broken message counts as no
    // operation.
    return undefined;
  }
}

const readPlain = (source: unknown): Redirection => {
  const { redirectionId, params } = asRecord(source);
  return { redirectionId: asText(redirectionId), params: asRecord(params) };
};

/** The strong-authentication vendor's notifications name the operation to approve. */
function readOperation(source: unknown): Redirection | undefined {
  const messageId = asText(asRecord(asRecord(source).authMessage).messageId);
  return messageId
    ? { redirectionId: NOTIFICATION_REDIRECTIONS.SCA_OPERATION, params: { messageId } }
    : undefined;
}

function readOnIphone({ data, alert }: PushNotification): Redirection | undefined {
  // iOS also hands over notifications that merely arrived; these give `undefined`, so that nothing
  // opens by itself.
  const wasOpened = asRecord(data).userInteraction === 1;
  return wasOpened ? (readOperation(data) ?? readPlain(asRecord(alert).data)) : undefined;
}

const readOnAndroid = ({ data }: PushNotification): Redirection =>
  readOperation(parse(asRecord(data).message)) ?? readPlain(data);

/** What a notification leads to; nothing when it only arrived. */
export const readPushNotification = (notification: PushNotification): Redirection | undefined =>
  Platform.OS === 'ios' ? readOnIphone(notification) : readOnAndroid(notification);

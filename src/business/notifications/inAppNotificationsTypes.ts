import type { EnumOfferType } from '@/business/corporate/corporateConstants';
import type {
  EnumInAppNotificationCategory,
  EnumInAppNotificationEventType,
} from '@/business/notifications/inAppNotificationsConstants';

export type InAppNotification = {
  id: string;
  eventCategory: EnumInAppNotificationCategory;
  eventType: EnumInAppNotificationEventType;
  title: string;
  content: string;
  /** Euros, below zero for money that went out. */
  amount?: number;
  /** The offer that the card belongs to. */
  cardType?: EnumOfferType;
  /** ISO 8601 with a fraction of a second and a zone. */
  publishedAt: string;
};

export type InAppNotificationsPage = {
  data: InAppNotification[];
  /** Absent at the end. */
  nextPageToken?: string;
};

export type InAppNotificationsState = InAppNotificationsPage;

import { EnumInAppNotificationCategory } from '@/business/notifications/inAppNotificationsConstants';
import type { InAppNotification } from '@/business/notifications/inAppNotificationsTypes';
import { capitalize } from '@/core/format/capitalize';
import { truncate } from '@/core/format/truncate';

/** Characters that a content may have: beside an amount there is less room. */
const MAX_LENGTH = 50;
const MAX_LENGTH_WITH_AMOUNT = 25;

/** What the card of a notification says under its title. Only the product's own messages are written to fit. */
export function getNotificationContent({
  eventCategory,
  content,
  amount,
}: Pick<InAppNotification, 'eventCategory' | 'content' | 'amount'>): string {
  if (eventCategory === EnumInAppNotificationCategory.BANKABLE) return content ?? '';
  const text = capitalize(content ?? '');
  const maxLength = amount ? MAX_LENGTH_WITH_AMOUNT : MAX_LENGTH;
  // Of an address, which has no space, nothing would be left but the dots.
  const useWordBoundary = text.lastIndexOf(' ', maxLength - 1) > 0;
  return truncate(text, maxLength, { useWordBoundary });
}

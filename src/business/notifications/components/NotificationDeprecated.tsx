/*
 * Draws one notification as a touchable card: a header, then title and content on the left, and
 * picture and amount on the right. The event type picks an entry of IN_APP_NOTIFICATION_BLOCKS,
 * which supplies the look, while the texts and the amount come from the notification itself.
 * Loading the module also sets the memoised card on Blocks, so code that takes it from there
 * depends on this module having been imported first.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { getNotificationContent } from '@/business/notifications/getNotificationContent';
import {
  EnumInAppNotificationCategory,
  EnumInAppNotificationEventType,
} from '@/business/notifications/inAppNotificationsConstants';
import type { InAppNotification } from '@/business/notifications/inAppNotificationsTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Typography } from '@/design-system/components/typography/Typography';
import { Blocks } from '@/ui/block/Blocks';
import { Forbidden } from '@/ui/icons/Forbidden';
import { IN_APP_NOTIFICATION_BLOCKS } from './inAppNotificationBlocks';
import { NotificationHeader } from './NotificationHeader';

type NotificationDeprecatedProps = {
  notification: InAppNotification;
  /**
   * Gets the whole notification. The memoised card compares this function by identity, so a new
   * one in each render would undo the saving.
   */
  onPress: (notification: InAppNotification) => void;
};

/**
 * The plain card, which is exported in its memoised form alone. As the comparison is shallow, a
 * notification that is changed in place would not be drawn again.
 */
function NotificationCard({ notification, onPress }: NotificationDeprecatedProps) {
  const { t } = useTranslation();
  const { eventCategory, eventType, title, amount, cardType } = notification;
  // Each entry is a function of the card type, so the look may depend on it. An event type without
  // an entry would throw here, so a new type needs one.
  const block = IN_APP_NOTIFICATION_BLOCKS[eventType](cardType);
  // Both the type and the category have to match for the special icon. Otherwise customIcon is
  // undefined and the header falls back to the icon of the category. The header draws either of
  // them only when the block sets withBankLogo.
  const isRejectedDebit =
    eventType === EnumInAppNotificationEventType.BANKABLE_REJECTED_DIRECT_DEBIT &&
    eventCategory === EnumInAppNotificationCategory.BANK;

  // An amount of zero is left out just like a missing one. Where the block names no shade for the
  // amount, it is forced to black.
  return (
    <TouchableDim
      onPress={() => onPress(notification)}
      style={{ padding: scaleUsingWidth(16), gap: scaleUsingWidth(12) }}
    >
      <NotificationHeader
        category={eventCategory}
        text={block.header && t(block.header)}
        withBankLogo={block.withBankLogo}
        colorIcon={block.badgeColor}
        customIcon={isRejectedDebit ? Forbidden : undefined}
      />
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(12) }}>
        <View style={{ flex: 1 }}>
          <Typography.Text
            text={title}
            family="MUKTA_BOLD"
            weight="H4"
            style={{ lineHeight: scaleUsingWidth(22) }}
          />
          <Typography.Text
            text={getNotificationContent(notification)}
            family="MUKTA_REGULAR"
            weight="H5"
            color={block.contentColor ?? THEME.info[600]}
            style={{ lineHeight: scaleUsingWidth(20) }}
          />
        </View>
        <View style={{ alignItems: 'flex-end', gap: scaleUsingWidth(8) }}>
          {block.picture}
          {amount ? (
            <Typography.Amount
              value={amount}
              shade={block.amountShade}
              forceTextColor={block.amountShade ? undefined : THEME.black}
            />
          ) : null}
        </View>
      </View>
    </TouchableDim>
  );
}

/** What the back end tells of an event. It is drawn once: a notification never changes. */
export const NotificationDeprecated = memo(NotificationCard);

// The kit, which can't know this domain, offers it among its blocks.
Blocks.NotificationDeprecated = NotificationDeprecated;

/*
 * Draws one day: its label as a heading and its notifications as cards in a rounded container. The
 * exported component skips a render when haveSameCards finds the same day, handler and
 * notification objects. That relies on notifications being replaced, not changed in place.
 */
import { Fragment, memo } from 'react';
import { View } from 'react-native';
import type { InAppNotification } from '@/business/notifications/inAppNotificationsTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatDayLabel } from '@/core/format/dateHelpers';
import { Typography } from '@/design-system/components/typography/Typography';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { NotificationDeprecated } from './NotificationDeprecated';

type NotificationsDayProps = {
  /** "YYYYMMDD". */
  day: string;
  notifications: InAppNotification[];
  /**
   * Passed on unchanged to each card, which is memoised by it as well.
   */
  onPress: (notification: InAppNotification) => void;
};

/**
 * A line is drawn above each card but the first, so three cards have two lines between them and a
 * single card has none.
 */
function Day({ day, notifications, onPress }: NotificationsDayProps) {
  return (
    <View style={{ gap: scaleUsingWidth(8) }}>
      <Typography.Text
        text={formatDayLabel({ day }).toUpperCase()}
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H5"
      />
      <WhiteRoundedContainer radius={16} shadowed withDefaultPadding={false}>
        {notifications.map((notification, index) => (
          // By its place, as the back end may repeat a notification.
          <Fragment key={index}>
            {index > 0 && <View style={{ height: 1, backgroundColor: THEME.info[100] }} />}
            <NotificationDeprecated notification={notification} onPress={onPress} />
          </Fragment>
        ))}
      </WhiteRoundedContainer>
    </View>
  );
}

/**
 * Compares the notifications one by one by identity, so a new array with the same objects counts
 * as equal. The check of the length is needed: going from [a, b] to [a, b, c], every former item
 * still matches, and the third card would not appear. A new prop has to be added here, or its
 * changes would be missed.
 */
const haveSameCards = (former: NotificationsDayProps, next: NotificationsDayProps) =>
  former.day === next.day &&
  former.onPress === next.onPress &&
  former.notifications.length === next.notifications.length &&
  former.notifications.every((notification, index) => notification === next.notifications[index]);

/** The notifications of a day. A further page draws only the day that it adds to: every day comes in a new list. */
export const NotificationsDay = memo(Day, haveSameCards);

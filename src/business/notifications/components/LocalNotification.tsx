/*
 * Shows a card that turns into a question when the user closes it. The close button sets isAsking;
 * from there, cancelling brings the card back, and confirming passes the key to
 * deleteLocalNotification. Both answers call rest first, because the touched place changes its
 * content.
 */
import { useState } from 'react';
import { useDeleteLocalNotification } from '@/business/notifications/hooks/useDeleteLocalNotification';
import type { LocalNotificationKey } from '@/business/notifications/LocalNotificationsStorage';
import { useTranslation } from '@/core/texts/I18n';
import { Notification, type NotificationProps } from '@/ui/block/Notification';
import { useTouchRest } from '@/ui/navigation/TouchRest';

/**
 * The card needs onClose for its own question, so callers can't pass one.
 */
export type LocalNotificationProps = Omit<NotificationProps, 'onClose'> & {
  notificationKey: LocalNotificationKey;
};

/** A card that proposes something. Unless told otherwise, the user can dismiss it for good, after a second question. */
export function LocalNotification({
  notificationKey,
  isCloseable = true,
  theme,
  style,
  ...cardProps
}: LocalNotificationProps) {
  const { t } = useTranslation();
  const { deleteLocalNotification } = useDeleteLocalNotification();
  const [isAsking, setIsAsking] = useState(false);
  const rest = useTouchRest();

  // The second condition brings the plain card back if it stops being closeable while the question
  // is open. The question takes over theme and style, but none of the other card props.
  if (isAsking && isCloseable) {
    return (
      <Notification
        theme={theme}
        style={style}
        label={t('common.deleteNotification')}
        tertiaryButtonText={t('common.cancel')}
        // Either way another card comes to the place of the button.
        onTertiaryPress={() => {
          rest();
          setIsAsking(false);
        }}
        primaryButtonText={t('common.delete')}
        onPrimaryPress={() => {
          // The component does not hide itself: isAsking stays true, and the question stands until
          // the parent stops rendering it.
          rest();
          deleteLocalNotification(notificationKey);
        }}
      />
    );
  }
  return (
    <Notification
      {...cardProps}
      theme={theme}
      style={style}
      isCloseable={isCloseable}
      onClose={() => setIsAsking(true)}
    />
  );
}

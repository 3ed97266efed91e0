/*
 * Gathers under one heading what asks for the user's attention: a declaration, a bank connection
 * and the messages in the store. Each has its own selector or hook, and the tiles only draw what
 * they are given. Of the two bank tiles at most one is shown, and a new channel goes before the
 * plain request to connect.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectHasNewChannelAvailable } from '@/business/bank/accounts/accountsSelectors';
import { SectionTitle } from '@/business/home/components/SectionTitle';
import { selectHasBrokenConnection } from '@/business/home/homeSelectors';
import { ModirumMessageNotificationList } from '@/business/notifications/components/ModirumMessageNotificationList';
import { NewChannelAvailableNotification } from '@/business/notifications/components/NewChannelAvailableNotification';
import { selectMessages } from '@/business/sca/scaSelectors';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { useShowDeclareTdaeNotification } from '@/business/tdae/hooks/useShowDeclareTdaeNotification';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { ConnectExternalAccount } from './ConnectExternalAccount';
import { DeclareTdaeNotification } from './DeclareTdaeNotification';

/** The looks for operations bring a new list every few seconds, mostly of the same ones. */
const areSameMessages = (former: ScaMessage[], next: ScaMessage[]) =>
  former.length === next.length &&
  former.every(
    ({ messageId, signData }, index) =>
      messageId === next[index].messageId && signData === next[index].signData,
  );

/** What waits for the user. */
export function HomeNotices() {
  const { t } = useTranslation();
  const isBroken = useSelector(selectHasBrokenConnection);
  const hasNewChannel = useSelector(selectHasNewChannelAvailable);
  // As long as the ids and the sign data are the same in the same order, the former list is kept
  // and nothing is drawn again. A change in another field of a message is therefore not noticed
  // here. The comparison looks at the lengths first, so that `next[index]` exists.
  const messages = useSelector(selectMessages, areSameMessages);
  // What is left of the result after the flag is passed to the tile as its props.
  const { showDeclareTdaeNotification, ...declaration } = useShowDeclareTdaeNotification();

  if (!isBroken && !showDeclareTdaeNotification && messages.length === 0) return null;
  return (
    <View style={{ gap: scaleUsingWidth(12) }}>
      <SectionTitle text={t('common.notifications')} />
      {showDeclareTdaeNotification && <DeclareTdaeNotification {...declaration} />}
      {/* These tiles bring margins of their own. */}
      <View style={{ marginHorizontal: -scaleUsingWidth(15), marginBottom: -scaleUsingHeight(20) }}>
        {isBroken && !hasNewChannel && <ConnectExternalAccount />}
        {hasNewChannel && <NewChannelAvailableNotification />}
        <ModirumMessageNotificationList messages={messages} />
      </View>
    </View>
  );
}

import type { ScaMessage } from '@/business/sca/scaTypes';
import { ScaRequestOperation } from './ScaRequestOperation';

/** The operations that wait for approval on this phone. */
export function ModirumMessageNotificationList({ messages }: { messages: ScaMessage[] }) {
  return messages.map((message) => <ScaRequestOperation key={message.messageId} message={message} />);
}

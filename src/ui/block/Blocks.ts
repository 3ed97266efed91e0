import type { ComponentType } from 'react';
import { CorporateCard } from './CorporateCard';
import { Message } from './Message';

type BlocksTable = {
  /** A notification of the back end. Their domain puts it here as soon as it is loaded. */
  NotificationDeprecated?: ComponentType<{ notification: never; onPress: () => void }>;
  CorporateCard: typeof CorporateCard;
  Message: typeof Message;
};

export const Blocks: BlocksTable = { CorporateCard, Message };

import { MDMessageTextKey } from '@/business/sca/scaConstants';
import type { ScaMessage } from '@/business/sca/scaTypes';

/** Whether the user can be shown what they are asked for. What can't be shown can only be refused. */
export const isReadable = (message: ScaMessage): message is Required<ScaMessage> =>
  !!message.signDataConverted && !!message.type && message.type in MDMessageTextKey;

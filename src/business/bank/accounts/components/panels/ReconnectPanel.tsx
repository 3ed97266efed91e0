/*
 * Gives the panels that ask for a reconnection their common picture and button. They supply only
 * texts; the account is looked up here, so it's the active one that gets reconnected.
 */
import type { ReactNode } from 'react';
import { useActiveBank } from '@/business/bank/accounts/hooks/useActiveBank';
import { useReconnectAccount } from '@/business/bank/accounts/hooks/useReconnectAccount';
import { scale, scaleUsingWidth } from '@/core/brand/scaling';
import { PlugWarning } from '@/ui/pictures/PlugWarning';
import { StatusPanel } from './StatusPanel';

/**
 * Worked out once, when the module loads. A `scale.width` of 1 or less takes 100 by 85, a larger
 * one 159 by 133, and both sides are scaled by width.
 */
const [WIDTH, HEIGHT] = (scale.width <= 1 ? [100, 85] : [159, 133]).map((length) => scaleUsingWidth(length));

type ReconnectPanelProps = { title: string; buttonLabel: string; children: ReactNode };

/** The active account waits for new credentials. */
export function ReconnectPanel({ title, buttonLabel, children }: ReconnectPanelProps) {
  const { account } = useActiveBank();
  // The id is undefined while there is no active account, yet the hook must still be called.
  const reconnect = useReconnectAccount(account?.id);
  return (
    <StatusPanel
      top={<PlugWarning width={WIDTH} height={HEIGHT} />}
      title={title}
      button={{ label: buttonLabel, onPress: reconnect }}
    >
      {children}
    </StatusPanel>
  );
}

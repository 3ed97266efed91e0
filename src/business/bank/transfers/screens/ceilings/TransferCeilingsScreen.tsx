/*
 * Shows the ceilings as a full page, keeping the default button for a new transfer.
 */
import { WhitePage } from '@/ui/pages/WhitePage';
import { TransferCeilingsContent } from './TransferCeilingsContent';

export function TransferCeilingsScreen() {
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <TransferCeilingsContent />
    </WhitePage>
  );
}

import { View } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { TransferCeilingsContent } from './TransferCeilingsContent';

/** The ceilings for somebody who is about to send money already. */
export function TransferCeilingsModal() {
  return (
    <Modal backIcon={Cross}>
      {/* The first title keeps clear of the cross. */}
      <View style={{ flex: 1, marginTop: scaleUsingHeight(20), paddingTop: scaleUsingHeight(16) }}>
        <TransferCeilingsContent transferButton={false} />
      </View>
    </Modal>
  );
}

/*
 * Shows the picture of a receipt with a cross on its corner and a button for the full size below.
 * It holds no state of its own: the cross calls onClear, and the picture goes when the parent no
 * longer renders it. The preview gets the same uri through the route, so the form around it isn't
 * touched.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Cross } from '@/ui/icons/Cross';
import { Eye } from '@/ui/icons/Eye';
import { TRANSACTION_DEBIT_SCAN_RECEIPT_HEIGHT } from './TransactionDebitScanReceipt';

/**
 * Half of it is used three times to put the cross's centre on the picture's corner. With a size of
 * 24, the box reaches 12 further right and is padded by 12 at the top and right, so the picture
 * keeps its right edge and starts 12 lower. The cross, 24 wide in the box's corner, then has its
 * centre 12 from both edges, which is the picture's corner.
 */
const CROSS_SIZE = scaleUsingWidth(24);

/**
 * The uri must be there: the parent decides between this and the empty place.
 */
type TransactionDebitReceiptProps = { uri: string; onClear: () => void };

/** The picture that was read, which can be taken away or looked at in full size. */
export function TransactionDebitReceipt({ uri, onClear }: TransactionDebitReceiptProps) {
  const { t } = useTranslation();
  // Disables the cross alone; the preview changes nothing and stays open to touches.
  const isHeld = useIsHeld();
  const { navigate } = useNavigation<Navigation>();
  return (
    <View style={{ alignSelf: 'stretch', alignItems: 'flex-start', marginBottom: scaleUsingHeight(16) }}>
      {/* Wider than the picture, as Android takes no touches outside a cross's box. */}
      <View
        style={{
          alignSelf: 'stretch',
          marginRight: -CROSS_SIZE / 2,
          paddingTop: CROSS_SIZE / 2,
          paddingRight: CROSS_SIZE / 2,
        }}
      >
        <Image
          source={{ uri }}
          accessibilityLabel={t('screens.bankTransaction.accountingEntry.transactionCta.receipt.enabled')}
          style={{
            height: TRANSACTION_DEBIT_SCAN_RECEIPT_HEIGHT,
            borderWidth: 1,
            borderColor: THEME.info[200],
            borderRadius: scaleUsingWidth(8),
          }}
        />
        <Buttons.Icon
          icon={<Cross size={16} color={THEME.white} />}
          label={t('screens.bankTransaction.accountingEntry.receiptVerification.receipt.remove')}
          disabled={isHeld}
          onPress={onClear}
          style={{
            position: 'absolute',
            top: 0,
            right: 0,
            width: CROSS_SIZE,
            height: CROSS_SIZE,
            borderRadius: CROSS_SIZE / 2,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: THEME.primary.default,
          }}
        />
      </View>
      <Buttons.Ternary
        label={t('screens.bankTransaction.accountingEntry.receiptVerification.receipt.preview')}
        icon={Eye}
        iconSize={24}
        withoutSpacing
        style={{ marginTop: scaleUsingHeight(8) }}
        onPress={() => navigate('MODAL_IMAGE_PREVIEW', { uri })}
      />
    </View>
  );
}

/*
 * Draws a row with the month's name and a button that downloads the invoice. The row uses the
 * download hook itself, whose isLoading swaps the arrow for a spinner and marks the button as
 * busy. The invoice is handed over whole, and only on press.
 */
import { ActivityIndicator, View } from 'react-native';
import type { DocumentHistoryItem } from '@/business/invoice/documentTypes';
import { exportSubscriptionInvoice } from '@/business/settings/settingsActions';
import { THEME } from '@/core/brand/theme';
import { dayjs } from '@/core/format/frenchDates';
import { useDownloadFileSaga } from '@/core/sagas/useDownloadFileSaga';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { DownloadArrow } from '@/ui/icons/DownloadArrow';

/** One month's invoice. */
export function InvoiceHistoryItem({ invoice }: { invoice: DocumentHistoryItem }) {
  const { isLoading, triggerDownload } = useDownloadFileSaga({ actionToDispatch: exportSubscriptionInvoice });
  // For year 2024 and month 3 this reads 2024-3 and gives the name of March. The year is left to
  // the heading above the group, but the button's label repeats it, as the same month may occur in
  // several years.
  const month = dayjs(`${invoice.year}-${invoice.month}`).format('MMMM');
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', height: 56, paddingLeft: 16 }}>
      <Typography.Text
        text={month}
        family="MUKTA_BOLD"
        weight="H4"
        style={{ flex: 1, textTransform: 'capitalize' }}
      />
      <TouchableScale
        aria-label={`${month} ${invoice.year}`}
        aria-busy={isLoading}
        onPress={() => triggerDownload(invoice)}
        style={{ width: 56, height: 56, alignItems: 'center', justifyContent: 'center' }}
      >
        {isLoading ? (
          <ActivityIndicator color={THEME.primary.default} />
        ) : (
          <DownloadArrow color={THEME.primary.default} />
        )}
      </TouchableScale>
    </View>
  );
}

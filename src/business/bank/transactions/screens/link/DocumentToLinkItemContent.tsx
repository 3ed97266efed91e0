/*
 * Draws one document as a bar in the colour of its status beside two lines of text. It only
 * displays, and leaves selection and presses to the list around it. On both lines the left text
 * may shrink and be cut, so a long name doesn't push out the price.
 */
import { View, type ViewStyle } from 'react-native';
import { DocumentPrice } from '@/business/invoice/components/DocumentPrice';
import type { Document } from '@/business/invoice/documentTypes';
import { getDocumentColorFromStatus } from '@/business/invoice/getDocumentColorFromStatus';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

/**
 * Aligning on the baseline keeps texts of different sizes level.
 */
const LINE: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'baseline',
  justifyContent: 'space-between',
  gap: scaleUsingWidth(8),
};
const NOTE = { family: 'MUKTA_REGULAR', weight: 'H5', color: THEME.info[400] } as const;

export function DocumentToLinkItemContent({ document }: { document: Document }) {
  // The customer and the number may be missing. An empty text then holds their place, without
  // which space-between would move the price or the date to the left.
  const { status, customer, totalWithVAT, documentNumber, createdAt } = document;
  const { t } = useTranslation();
  // Keeps what stands before the first space: '2024-03-05 10:12:00' gives '2024-03-05'.
  const [date] = createdAt.split(' ');
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(12) }}>
      <View
        style={{
          width: 4,
          height: scaleUsingWidth(32),
          borderRadius: 2,
          backgroundColor: getDocumentColorFromStatus(status),
        }}
      />
      <View style={{ flex: 1 }}>
        <View style={LINE}>
          <Typography.Text
            text={customer?.name ?? ''}
            family="MUKTA_BOLD"
            weight="H4"
            numberOfLines={1}
            style={{ flexShrink: 1 }}
          />
          <DocumentPrice price={totalWithVAT} withTax />
        </View>
        <View style={LINE}>
          <Typography.Text
            {...NOTE}
            text={documentNumber ?? ''}
            numberOfLines={1}
            style={{ flexShrink: 1 }}
          />
          <Typography.Text
            {...NOTE}
            text={t('screens.linkDocumentToTransaction.documentToLinkItem.createdAt', { date })}
          />
        </View>
      </View>
    </View>
  );
}

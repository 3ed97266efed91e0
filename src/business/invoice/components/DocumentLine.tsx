import { View } from 'react-native';
import { DocumentPrice } from '@/business/invoice/components/DocumentPrice';
import type { DocumentItem } from '@/business/invoice/documentTypes';
import { toPercent } from '@/business/invoice/percent';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

const ROW = {
  flexDirection: 'row',
  alignItems: 'baseline',
  gap: scaleUsingWidth(12),
  justifyContent: 'space-between',
} as const;

/** What a line of a document says, in the editor and in the summary. */
export function DocumentLine({ line }: { line: DocumentItem }) {
  const { t } = useTranslation();
  return (
    <View style={{ paddingHorizontal: scaleUsingWidth(20), paddingVertical: scaleUsingHeight(12) }}>
      <View style={ROW}>
        <Typography.Text
          text={`(${line.quantity}x) ${line.name}`}
          numberOfLines={1}
          family="MONTSERRAT_BOLD"
          weight="H5"
          style={{ flex: 1 }}
        />
        <DocumentPrice price={line.totalWithoutVAT} withTax={false} />
      </View>
      <View style={ROW}>
        <Typography.Text
          text={line.description}
          numberOfLines={2}
          family="MUKTA_REGULAR"
          weight="H6"
          color={THEME.info[400]}
          style={{ flex: 1 }}
        />
        <Typography.Text
          text={t('document.vatRate', { rate: toPercent(line.VATRate || 0) })}
          family="MUKTA_REGULAR"
          weight="H6"
          color={THEME.info[400]}
        />
      </View>
    </View>
  );
}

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
  flexWrap: 'wrap',
  alignItems: 'baseline',
  columnGap: scaleUsingWidth(12),
  justifyContent: 'flex-end',
} as const;
/** No long word widens it, and an amount that leaves it less than half of the row goes below. */
const WORDS = { flex: 1, minWidth: '50%' } as const;

/** What a line of a document says: in the summary all of it, or only its beginning where a press opens the line. */
export function DocumentLine({ line, isCut = false }: { line: DocumentItem; isCut?: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={{ paddingHorizontal: scaleUsingWidth(20), paddingVertical: scaleUsingHeight(12) }}>
      <View style={ROW}>
        <Typography.Text
          text={`(${line.quantity}x) ${line.name}`}
          numberOfLines={isCut ? 1 : undefined}
          family="MONTSERRAT_BOLD"
          weight="H5"
          style={WORDS}
        />
        <DocumentPrice price={line.totalWithoutVAT} withTax={false} />
      </View>
      <View style={ROW}>
        <Typography.Text
          text={line.description}
          numberOfLines={isCut ? 2 : undefined}
          family="MUKTA_REGULAR"
          weight="H6"
          color={THEME.info[400]}
          style={WORDS}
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

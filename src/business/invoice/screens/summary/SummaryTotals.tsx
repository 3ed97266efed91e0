/*
 * Shows the totals of the document in the editor in one card: above, the one without VAT, with a
 * red mark when the document is late; below, the one with VAT beside the due date. The totals are
 * taken from the editor as they are, and nothing is added up here.
 */
import { View } from 'react-native';
import { DocumentCard } from '@/business/invoice/components/DocumentCard';
import { DocumentPrice } from '@/business/invoice/components/DocumentPrice';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

/** With large letters the date goes below the amount. */
const ROW = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: scaleUsingWidth(12),
} as const;

export function SummaryTotals() {
  const { t } = useTranslation();
  // A total that the editor doesn't hold is shown as 0.
  const totalWithoutVAT = useEditorField('totalWithoutVAT') ?? 0;
  const totalWithVAT = useEditorField('totalWithVAT') ?? 0;
  // Read from the editor like the totals: the due date isn't compared with today here.
  const isLate = useEditorField('isLate');
  // Without a due date its text is still drawn, with an empty date in it.
  const dueDate = useEditorField('dueDate') ?? '';
  return (
    <DocumentCard style={{ padding: scaleUsingWidth(20), gap: scaleUsingHeight(8) }}>
      <View style={ROW}>
        <DocumentPrice price={totalWithoutVAT} withTax={false} />
        {isLate && (
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(6) }}>
            <View style={{ width: 8, height: 8, borderRadius: 4, backgroundColor: THEME.danger.default }} />
            <Typography.Text
              text={t('screens.documentSummary.late')}
              family="MUKTA_REGULAR"
              weight="H5"
              color={THEME.danger.default}
            />
          </View>
        )}
      </View>
      <View style={ROW}>
        <DocumentPrice price={totalWithVAT} withTax />
        <Typography.Text
          text={t('screens.documentSummary.dueDate', { date: dueDate })}
          family="MUKTA_REGULAR"
          weight="H5"
          color={THEME.info[400]}
        />
      </View>
    </DocumentCard>
  );
}

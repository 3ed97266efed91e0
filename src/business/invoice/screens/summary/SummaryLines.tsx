/*
 * Draws the items of the document in the editor as one card, and below them the discount if there
 * is one. It reads the editor and changes nothing. The amount of the discount is computed from the
 * same items at each render.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { Divider } from '@/business/invoice/components/Divider';
import { DocumentCard } from '@/business/invoice/components/DocumentCard';
import { DocumentLine } from '@/business/invoice/components/DocumentLine';
import { DocumentPrice } from '@/business/invoice/components/DocumentPrice';
import { computeDiscountAmount } from '@/business/invoice/computeTotals';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

export function SummaryLines() {
  const { t } = useTranslation();
  const items = useEditorField('items') ?? [];
  // A rate that is missing or 0 leaves out the whole discount row. Dividers stand before each item
  // but the first, so three items get two, and the discount brings one of its own.
  const discountRate = useEditorField('discountRate');
  return (
    <DocumentCard>
      {items.map((line, index) => (
        <Fragment key={line.id}>
          {index > 0 && <Divider />}
          <DocumentLine line={line} />
        </Fragment>
      ))}
      {discountRate ? (
        <>
          <Divider />
          <View
            style={{
              flexDirection: 'row',
              alignItems: 'baseline',
              justifyContent: 'space-between',
              paddingHorizontal: scaleUsingWidth(20),
              paddingVertical: scaleUsingHeight(12),
            }}
          >
            <Typography.Text
              text={t('screens.documentSummary.discount')}
              family="MONTSERRAT_BOLD"
              weight="H5"
            />
            <DocumentPrice price={computeDiscountAmount(items, discountRate)} withTax={false} />
          </View>
        </>
      ) : null}
    </DocumentCard>
  );
}

import { formatCurrency } from '@/core/format/amountFormat';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

type DocumentPriceProps = { price: number; withTax: boolean };

/** An amount of a quote or an invoice, and whether its tax is included. */
export function DocumentPrice({ price, withTax }: DocumentPriceProps) {
  const { t } = useTranslation();
  const tax = t(withTax ? 'document.amount.withVAT' : 'document.amount.withoutVAT');
  return (
    <Typography.Text
      numberOfLines={1}
      // A long name beside it gives way, never the amount.
      style={{ flexShrink: 0 }}
      text={
        <>
          <Typography.Text text={`${formatCurrency(price)} `} family="MUKTA_BOLD" weight="H4" />
          <Typography.Text text={tax} family="MUKTA_BOLD" weight="H6" />
        </>
      }
    />
  );
}

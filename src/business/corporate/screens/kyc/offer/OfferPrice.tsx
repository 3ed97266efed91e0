import type { FontSize } from '@/design-system/components/typography/Fonts';
import { Text, type TextProps } from '@/design-system/components/typography/Text';

type OfferPriceProps = Pick<TextProps, 'color' | 'centered'> & {
  /** Euros. */
  price: number;
  priceSize: FontSize;
  /** What the price is for. */
  unit: string;
};

/** The price stands out from what follows it. */
export function OfferPrice({ price, priceSize, unit, color, centered }: OfferPriceProps) {
  return (
    <Text
      family="MUKTA_REGULAR"
      weight="H4"
      color={color}
      centered={centered}
      text={
        <>
          <Text text={`${price}€`} family="MONTSERRAT_EXTRABOLD" weight={priceSize} color={color} />
          {unit}
        </>
      }
    />
  );
}

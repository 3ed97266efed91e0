import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';

/** The product's name as its logo. `size` is the height of its letters' line in design units. */
export function WordMark({ size = 40 }: { size?: number }) {
  const height = scaleUsingWidth(size);
  return (
    <Text
      text={
        <>
          {BRAND_CONFIG.internalBankName}
          <Text text="." color={THEME.appCarousel[1]} />
        </>
      }
      role="img"
      aria-label={BRAND_CONFIG.internalBankName}
      family="MONTSERRAT_BLACK"
      color={THEME.primary.default}
      allowFontScaling={false}
      style={{ fontSize: height * 0.8, lineHeight: height, letterSpacing: height * -0.02 }}
    />
  );
}

import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';

/** The product's own logo where there is no room for its name. `size` is a length of the screen. */
export function SmallLogo({ size }: { size: number }) {
  return (
    <Text
      text={BRAND_CONFIG.internalBankName[0]}
      family="MONTSERRAT_BLACK"
      color={THEME.primary.default}
      allowFontScaling={false}
      style={{ fontSize: size * 0.55 }}
    />
  );
}

import { View } from 'react-native';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';

/** The product's own logo where there is no room for its name. `size` is a length of the screen. */
export function SmallLogo({ size }: { size: number }) {
  return (
    <View
      style={{
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: THEME.primary.default,
      }}
    >
      <Text
        text={BRAND_CONFIG.internalBankName[0]}
        family="MONTSERRAT_BLACK"
        color={THEME.white}
        allowFontScaling={false}
        style={{ fontSize: size * 0.5 }}
      />
    </View>
  );
}

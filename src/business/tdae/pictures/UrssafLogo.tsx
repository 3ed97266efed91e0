import { scaleUsingWidth } from '@/core/brand/scaling';
import { Text } from '@/design-system/components/typography/Text';

const NAME = 'Urssaf';
const COLOR = '#1B3A6B';

/** The agency's name in plain letters, the same in every edition. */
export function UrssafLogo() {
  return (
    <Text
      text={NAME}
      role="img"
      aria-label={NAME}
      family="MONTSERRAT_EXTRABOLD"
      color={COLOR}
      centered
      allowFontScaling={false}
      style={{ fontSize: scaleUsingWidth(22), lineHeight: scaleUsingWidth(30), letterSpacing: 0.5 }}
    />
  );
}

import { Image, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { SmallLogo } from '@/ui/pictures/SmallLogo';
import { BadgeContainer, type BadgeStatus } from './BadgeContainer';

type LogoBadgeProps = {
  /** A web address, or a picture of the application; without it the badge shows the product's own logo. */
  providerUri?: string | ImageSourcePropType;
  status?: BadgeStatus;
  /** A length of the screen, scaled already. */
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** The round logo of a bank. */
export function LogoBadge({ providerUri, status, size = scaleUsingWidth(40), style }: LogoBadgeProps) {
  return (
    <BadgeContainer status={status} size={size} style={[{ backgroundColor: THEME.white }, style]}>
      {providerUri ? (
        <Image
          source={typeof providerUri === 'string' ? { uri: providerUri } : providerUri}
          resizeMode="cover"
          style={{ width: '100%', height: '100%' }}
        />
      ) : (
        <SmallLogo size={size} />
      )}
    </BadgeContainer>
  );
}

import { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';

/** Both cards of the professional account, for a lower right corner. */
export function Cards(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={104} viewBoxHeight={84} {...props}>
      <Defs>
        {/* The corner of the card that the picture lies in. */}
        <ClipPath id="corner">
          <Path d="M0 0h104v69a15 15 0 0 1-15 15H0Z" />
        </ClipPath>
      </Defs>
      <G clipPath="url(#corner)">
        <G transform="rotate(-24 60 60)">
          <Rect x="22" y="20" width="86" height="54" rx="7" fill={THEME.info[800]} />
          <Path d="M22 34h86" stroke={THEME.info[600]} strokeWidth="8" />
        </G>
        <G transform="rotate(-8 60 70)">
          <Rect x="26" y="42" width="86" height="54" rx="7" fill={THEME.primary.default} />
          <Rect x="36" y="56" width="14" height="11" rx="2.5" fill={THEME.white} />
          <Path d="M36 78h26" stroke={THEME.white} strokeWidth="4" strokeLinecap="round" />
        </G>
      </G>
    </IconSvg>
  );
}

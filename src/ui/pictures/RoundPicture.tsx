import { Circle, G } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A picture with a ground of its own, which reads on white and on dark pages alike. Its shapes are outlined. */
export function RoundPicture({ children, ...props }: IconProps & { children: React.ReactNode }) {
  return (
    <IconSvg viewBoxWidth={104} viewBoxHeight={104} {...props}>
      <Circle cx="52" cy="52" r="52" fill={THEME.primary[100]} />
      <G {...LINE} strokeWidth="4" stroke={THEME.info[800]}>
        {children}
      </G>
    </IconSvg>
  );
}

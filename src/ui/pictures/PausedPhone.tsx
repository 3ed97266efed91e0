/*
 * Draws a phone with a ticked shield on its screen and a pause badge over its lower right edge.
 * The canvas is a square of 112.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';

/**
 * Takes the place of the shared `./line` in this picture. `as const` keeps 'round' a literal type,
 * which the cap and join props ask for; a plain string would not compile.
 */
const LINE = { strokeWidth: '4', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** The bank looks after the account; until then nothing leaves it. */
export function PausedPhone(props: IconProps) {
  // The badge's white ring parts it from the phone's outline.
  return (
    <IconSvg viewBoxWidth={112} viewBoxHeight={112} {...props}>
      <Rect
        x="28"
        y="6"
        width="52"
        height="98"
        rx="10"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M47 94h14" stroke={THEME.info[800]} {...LINE} />
      <Path
        d="M54 27l16 6v12c0 11-7 18-16 22-9-4-16-11-16-22V33Z"
        fill={THEME.white}
        stroke={THEME.primary.default}
        {...LINE}
      />
      <Path d="M47 46l5 5 9-10" stroke={THEME.primary.default} {...LINE} />
      <Circle cx="84" cy="80" r="16" fill={THEME.warning.default} stroke={THEME.white} {...LINE} />
      <Path d="M79 74v12M89 74v12" stroke={THEME.white} {...LINE} />
    </IconSvg>
  );
}

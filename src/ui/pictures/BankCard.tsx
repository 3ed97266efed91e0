import { Circle, G, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

type BankCardProps = IconProps & { face: string; edge: string; ink: string };

function BankCard({ face, edge, ink, ...props }: BankCardProps) {
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <G transform="rotate(-9 79 66)">
        <Rect x="13" y="28" width="136" height="86" rx="10" fill={THEME.info[200]} opacity="0.35" />
        <Rect x="11" y="22" width="136" height="86" rx="10" fill={face} />
        <Path
          d="M104 22h33a10 10 0 0 1 10 10v66a10 10 0 0 1-10 10H82c24-20 31-50 22-86Z"
          fill={THEME.primary.default}
        />
        <Rect x="11" y="22" width="136" height="86" rx="10" stroke={edge} strokeWidth="2" />
        <Rect x="25" y="47" width="21" height="16" rx="4" fill={THEME.warning.default} />
        <Path d="M25 55h7M39 55h7M35.5 47v16" stroke={face} strokeWidth="1.5" />
        <Path d="M54 50c3 3 3 7 0 10M60 47c5 5 5 11 0 16" stroke={ink} {...LINE} strokeWidth="2.5" />
        <Path d="M26 82h28M62 82h14M26 93h20" stroke={ink} {...LINE} strokeWidth="4" />
        <Circle cx="126" cy="90" r="8" fill={THEME.white} opacity="0.9" />
        <Circle cx="116" cy="90" r="8" fill={THEME.white} opacity="0.45" />
      </G>
    </IconSvg>
  );
}

/** The card of the extended offer. */
export function BlackCard(props: IconProps) {
  return <BankCard face={THEME.info[800]} edge={THEME.info[800]} ink={THEME.white} {...props} />;
}

/** The card of the basic offer. */
export function WhiteCard(props: IconProps) {
  return <BankCard face={THEME.white} edge={THEME.info[200]} ink={THEME.info[600]} {...props} />;
}

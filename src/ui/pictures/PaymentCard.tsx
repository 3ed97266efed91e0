import type { ComponentType } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

type Colors = { card: string; edge: string; ink: string };

const BLACK: Colors = { card: THEME.info[800], edge: THEME.info[800], ink: THEME.white };
const WHITE: Colors = { card: THEME.white, edge: THEME.info[200], ink: THEME.info[500] };

function Body({ card, edge }: Colors) {
  return <Rect x="9" y="22" width="140" height="88" rx="10" fill={card} stroke={edge} strokeWidth="2" />;
}

function Front(colors: Colors) {
  return (
    <G>
      <Body {...colors} />
      <Path d="M148 52v48a9 9 0 0 1-9 9H62c42-4 71-23 86-57Z" fill={THEME.primary.default} />
      <Rect x="22" y="50" width="21" height="16" rx="3.5" fill={THEME.warning[400]} />
      <Path
        d="M51 52c3 4 3 8 0 12M57 49c5 6 5 12 0 18"
        stroke={colors.ink}
        strokeWidth="2.5"
        strokeLinecap="round"
      />
      <Path d="M22 34h30M22 90h15M44 90h15" stroke={colors.ink} strokeWidth="4" strokeLinecap="round" />
    </G>
  );
}

/** The end of the number, which activates the card, stands out. */
function Back(colors: Colors) {
  const digits = (x: number) => [0, 6, 12, 18].map((shift) => x + shift);
  return (
    <G>
      <Body {...colors} />
      <Path d="M9 34h140v16H9z" fill={THEME.info[500]} />
      <Rect x="20" y="58" width="66" height="13" rx="2" fill={THEME.info[100]} />
      {[...digits(22), ...digits(52), ...digits(82)].map((x) => (
        <Circle key={x} cx={x} cy="92" r="2" fill={colors.ink} />
      ))}
      <Rect x="107" y="82" width="34" height="20" rx="5" fill={THEME.primary.default} />
      {digits(115).map((x) => (
        <Circle key={x} cx={x} cy="92" r="2.2" fill={THEME.white} />
      ))}
    </G>
  );
}

function Blocked(colors: Colors) {
  return (
    <G>
      <G opacity="0.45">
        <Front {...colors} />
      </G>
      <Circle cx="79" cy="66" r="27" fill={THEME.danger.default} />
      <Path d="M71 64v-6a8 8 0 0 1 16 0v6" stroke={THEME.white} strokeWidth="4" />
      <Rect x="66" y="63" width="26" height="18" rx="4" fill={THEME.white} />
      <Path d="M79 70v4" stroke={THEME.danger.default} strokeWidth="4" strokeLinecap="round" />
    </G>
  );
}

function InEnvelope(colors: Colors) {
  return (
    <G>
      <G transform="translate(13 -12) scale(0.84)">
        <Front {...colors} />
      </G>
      <Path
        d="M11 58l68 37 68-37v59a9 9 0 0 1-9 9H20a9 9 0 0 1-9-9z"
        fill={THEME.primary[100]}
        stroke={THEME.info[800]}
        {...LINE}
        strokeWidth="4"
      />
      <Path d="M15 123l42-40M143 123l-42-40" stroke={THEME.info[800]} {...LINE} strokeWidth="4" />
    </G>
  );
}

function ValidatedCard(colors: Colors) {
  return (
    <G>
      <Front {...colors} />
      <Circle cx="132" cy="104" r="21" fill={THEME.success.default} stroke={THEME.white} strokeWidth="4" />
      <Path d="M123 104l7 7 12-13" stroke={THEME.white} {...LINE} />
    </G>
  );
}

const STATES = {
  plain: Front,
  blocked: Blocked,
  inEnvelope: InEnvelope,
  /** From the back. */
  back: Back,
  validated: ValidatedCard,
} satisfies Record<string, ComponentType<Colors>>;

type PaymentCardProps = IconProps & {
  /** The black card belongs to the extended offer. */
  isBlack: boolean;
  state?: keyof typeof STATES;
};

/** The customer's card. */
export function PaymentCard({ isBlack, state = 'plain', ...props }: PaymentCardProps) {
  const Drawing = STATES[state];
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Drawing {...(isBlack ? BLACK : WHITE)} />
    </IconSvg>
  );
}

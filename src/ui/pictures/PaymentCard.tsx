/*
 * Draws a bank card in two colour sets and five states on one canvas. PaymentCard looks up a
 * drawing by `state` and hands it the black or the white set as props. The drawings are built from
 * Body and Front, so a change to Front reaches all states except the back view.
 */
import type { ComponentType } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';
import { OutcomeMark } from './OutcomeMark';

type Colors = { card: string; edge: string; ink: string };

/**
 * The edge equals the card, so no outline is seen; the white card needs a darker edge to stand out
 * on a white page.
 */
const BLACK: Colors = { card: THEME.info[800], edge: THEME.info[800], ink: THEME.white };
const WHITE: Colors = { card: THEME.white, edge: THEME.info[200], ink: THEME.info[600] };

function Body({ card, edge }: Colors) {
  return <Rect x="11" y="22" width="136" height="86" rx="10" fill={card} stroke={edge} strokeWidth="2" />;
}

/**
 * The coloured area keeps 1 unit inside Body's outline, with a radius of 9 instead of 10, so the
 * edge stays visible all round.
 */
function Front(colors: Colors) {
  const { card, ink } = colors;
  // The chip's contacts are drawn in the card's colour and look like gaps in the chip.
  return (
    <G>
      <Body {...colors} />
      <Path
        d="M104 23h33a9 9 0 0 1 9 9v66a9 9 0 0 1-9 9H82c24-20 31-49 22-84Z"
        fill={THEME.primary.default}
      />
      <Rect x="25" y="47" width="21" height="16" rx="4" fill={THEME.warning.default} />
      <Path d="M25 55h7M39 55h7M35.5 47v16" stroke={card} strokeWidth="1.5" />
      <Path d="M54 50c3 3 3 7 0 10M60 47c5 5 5 11 0 16" stroke={ink} {...LINE} strokeWidth="2.5" />
      <Path d="M26 82h28M62 82h14M26 93h20" stroke={ink} {...LINE} strokeWidth="4" />
      <Circle cx="129" cy="90" r="7" fill={THEME.white} />
    </G>
  );
}

function Tilted(colors: Colors) {
  // The shadow is inside the turned group, so it tilts with the card; it lies 2 to the right and 6
  // below.
  return (
    <G transform="rotate(-9 79 66)">
      <Rect x="13" y="28" width="136" height="86" rx="10" fill={THEME.info[200]} opacity="0.35" />
      <Front {...colors} />
    </G>
  );
}

/** The end of the number, which activates the card, stands out. */
function Back(colors: Colors) {
  // Places four dots 6 apart: `digits(22)` gives 22, 28, 34 and 40.
  const digits = (x: number) => [0, 6, 12, 18].map((shift) => x + shift);
  // The x values within each list differ, so they can serve as keys; a group that overlaps another
  // would break this.
  return (
    <G>
      <Body {...colors} />
      <Path d="M11 34h136v16H11z" fill={THEME.info[500]} />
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
  // Only the card is faded: the lock and its disc are outside that group and keep their full
  // colour.
  return (
    <G>
      <G opacity="0.45">
        <Front {...colors} />
      </G>
      <Circle cx="79" cy="66" r="29" fill={THEME.danger.default} stroke={THEME.white} strokeWidth="6" />
      <Path d="M71 64v-6a8 8 0 0 1 16 0v6" stroke={THEME.white} strokeWidth="4" />
      <Rect x="66" y="63" width="26" height="18" rx="4" fill={THEME.white} />
      <Path d="M79 70v4" stroke={THEME.danger.default} strokeWidth="4" strokeLinecap="round" />
    </G>
  );
}

function InEnvelope(colors: Colors) {
  // The scale applies before the shift, so the card's top moves from y 22 to 22 × 0.84 − 12, about
  // 6.5. The envelope comes later and hides the card's lower corners.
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
  // At x 130 instead of the default 118 the badge sits nearer the card's corner, and its ring
  // still ends at 153.5, inside the width of 158.
  return (
    <G>
      <Front {...colors} />
      <OutcomeMark outcome="success" x={130} y={102} />
    </G>
  );
}

/**
 * `satisfies` checks that each drawing accepts Colors and still keeps the exact keys, from which
 * `state` gets its type.
 */
const STATES = {
  plain: Tilted,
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
  // The capital matters: JSX would take a lower-case name for a built-in element.
  const Drawing = STATES[state];
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Drawing {...(isBlack ? BLACK : WHITE)} />
    </IconSvg>
  );
}

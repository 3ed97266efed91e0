import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { LINE } from './line';

const MARGIN = 14;
/** The card stands a little higher: its name may follow below. */
const TOP = 10;
const RADIUS = 16;

type OfferPictureProps = {
  /** The black card belongs to the extended offer. */
  isBlack: boolean;
  /** In design units, both on the scale of the screen's width. */
  width: number;
  height: number;
  /** Leaves the left half free for texts. */
  withRoom?: boolean;
};

/** The card of an offer, seen from the front and as large as the offer shows it. */
export function OfferPicture({ isBlack, width, height, withRoom = false }: OfferPictureProps) {
  const cardHeight = height - 2 * MARGIN;
  const [right, bottom] = [width - MARGIN, TOP + cardHeight];
  const ink = isBlack ? THEME.white : THEME.info[600];
  return (
    <Svg
      width={scaleUsingWidth(width)}
      height={scaleUsingWidth(height)}
      viewBox={`0 0 ${width} ${height}`}
      fill="none"
    >
      <Rect
        x={MARGIN}
        y={TOP}
        width={width - 2 * MARGIN}
        height={cardHeight}
        rx={RADIUS}
        fill={isBlack ? THEME.info[800] : THEME.white}
        stroke={isBlack ? THEME.info[800] : THEME.info[200]}
        strokeWidth="2"
      />
      <Path
        d={`M${right - 76} ${TOP + 1}h${75 - RADIUS}a${RADIUS} ${RADIUS} 0 0 1 ${RADIUS} ${RADIUS}V${bottom - 1 - RADIUS}a${RADIUS} ${RADIUS} 0 0 1-${RADIUS} ${RADIUS}H${right - 116}c42-${cardHeight * 0.24} 54-${cardHeight * 0.58} 40-${cardHeight - 2}Z`}
        fill={THEME.primary.default}
      />
      <Circle cx={right - 31} cy={bottom - 31} r="13" fill={THEME.white} />
      {!withRoom && (
        <G transform={`translate(${MARGIN + 26} ${TOP + 34})`}>
          <Rect width="36" height="27" rx="6" fill={THEME.warning.default} />
          <Path d="M0 13.5h12M24 13.5h12M18 0v27" stroke={isBlack ? THEME.info[800] : THEME.white} />
          <Path
            d="M50 6c4.5 4.5 4.5 10.5 0 15M59 1c7.5 7.5 7.5 17.5 0 25"
            stroke={ink}
            {...LINE}
            strokeWidth="3"
          />
          <Path d="M2 62h46M62 62h24M2 80h34" stroke={ink} {...LINE} strokeWidth="6" />
        </G>
      )}
    </Svg>
  );
}

import Svg, { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { Spin } from './Spin';

/** The large spinner of a page that waits for its data: a ring with a gap at its upper left. */
export function PageLoader() {
  return (
    <Spin>
      <Svg width={59} height={59} viewBox="0 0 59 59" fill="none">
        <Path
          d="M9.88 9.88A27.75 27.75 0 1 1 1.75 29.5"
          stroke={THEME.primary.default}
          strokeWidth={3.5}
          strokeLinecap="round"
        />
      </Svg>
    </Spin>
  );
}

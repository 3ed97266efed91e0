import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

const { info, primary, success } = THEME;

export const STEP_STYLES = {
  disabled: { backgroundColor: info[300], labelColor: info[300], lineColor: info[300] },
  ongoing: { backgroundColor: primary.default, labelColor: info[800], lineColor: primary.default },
  done: { backgroundColor: success.default, labelColor: info[800], lineColor: success.default },
};

/** Of the circle, and of the column with the line under it. */
export const STEPPER_CIRCLE_SIZE = scaleUsingWidth(36);
/** Between that column and the labels and content. */
export const STEPPER_CIRCLE_RIGHT_MARGIN = scaleUsingWidth(16);

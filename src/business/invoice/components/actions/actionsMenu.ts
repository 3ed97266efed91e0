import { cubicBezier } from 'react-native-reanimated';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';

export const ACTIONS_MENU_BUTTON_SIZE = scaleUsingWidth(56);
export const MENU_MARGIN_RIGHT = scaleUsingWidth(16);
export const MENU_GAP = scaleUsingHeight(16);

/** In milliseconds. */
export const MENU_FADE = 500;
export const BUTTON_TURN = 400;

/** Both go a little too far and come back. */
export const BACK_OUT = cubicBezier(0.34, 1.56, 0.64, 1);
export const BACK_IN_OUT = cubicBezier(0.68, -0.55, 0.27, 1.55);

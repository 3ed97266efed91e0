import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { THEME } from '@/core/brand/theme';

/** The steps of a funnel follow each other from right to left, on white cards without headers of their own. */
export const stepOptions: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  headerShown: false,
  gestureEnabled: true,
  cardShadowEnabled: false,
  cardStyle: { backgroundColor: THEME.white },
};

import {
  CardStyleInterpolators,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { THEME } from '@/core/brand/theme';

/** Screens slide up from the bottom; what they leave free shows the dimmed screen below. */
export const modalStackOptions: StackNavigationOptions = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  presentation: 'modal',
  // Otherwise a browser neither slides nor keeps the screen below.
  animation: 'default',
  detachPreviousScreen: false,
  headerShown: false,
  cardStyle: { backgroundColor: THEME.transparent },
  cardOverlayEnabled: true,
  cardStyleInterpolator: (props) => ({
    ...CardStyleInterpolators.forVerticalIOS(props),
    overlayStyle: {
      opacity: props.current.progress.interpolate({
        inputRange: [0, 1],
        outputRange: [0, 0.5],
        extrapolate: 'clamp',
      }),
    },
  }),
};

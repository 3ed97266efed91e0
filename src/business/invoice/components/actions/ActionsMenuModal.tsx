/*
 * Lays two animated layers over the page: a dark backdrop that asks to close on a press, and the
 * box with the actions. Both play forwards on mount and in reverse once isClosing is set. The
 * component doesn't remove itself: the parent has to set isClosing and keep it mounted for
 * MENU_FADE, or the closing animation is cut short.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, type View } from 'react-native';
import Animated from 'react-native-reanimated';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { screenReader } from '@/platform/screen-reader';
import { ActionsMenuList } from './ActionsMenuList';
import { BACK_IN_OUT, MENU_FADE } from './actionsMenu';

const MARGIN_LEFT = scaleUsingWidth(79);

const DIMMED = { opacity: 0.4 };
/**
 * Filling both ways holds the last frame. Without it the backdrop would jump from 0.4 to full
 * opacity after opening, and the closed box would reappear at full size.
 */
const FADE = { animationDuration: MENU_FADE, animationFillMode: 'both' } as const;

type ActionsMenuModalProps = {
  menuMarginBottom: number;
  menuMarginRight: number;
  isClosing: boolean;
  dismissModal: () => void;
};

/** Dims the page, and grows the menu out of the button. */
export function ActionsMenuModal({
  menuMarginBottom,
  menuMarginRight,
  isClosing,
  dismissModal,
}: ActionsMenuModalProps) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const firstAction = useRef<View>(null);
  useEffect(() => {
    // Waits until the menu has finished growing. The clean-up cancels the move if the menu is
    // unmounted before that.
    const shown = setTimeout(() => screenReader.moveTo(firstAction.current), MENU_FADE);
    return () => clearTimeout(shown);
  }, []);
  // In a window 400 wide, with margins of 79 and 21, the menu is 300 wide.
  const menuWidth = width - MARGIN_LEFT - menuMarginRight;
  const clear = { opacity: 0 };
  // Scaling works around the centre, so at scale 0 the box is a point there. Moving it by half the
  // width, 150 for a menu of 300, puts that point on the right edge, and a third of the window's
  // height takes it down towards the button.
  const small = {
    opacity: 0,
    transform: [{ translateX: menuWidth / 2 }, { translateY: height / 3 }, { scale: 0 }],
  };
  // Names the same transforms in the same order as the small state, so each has a counterpart to
  // animate from or to.
  const full = { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] };

  // While open, the box at 3 lies over the backdrop at 2. On closing it drops to 1 and shrinks
  // away beneath it, and the disabled backdrop can't call dismissModal a second time.
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { zIndex: 100 }]}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { zIndex: 2, backgroundColor: THEME.info[800] },
          {
            ...FADE,
            animationName: isClosing ? { from: DIMMED, to: clear } : { from: clear, to: DIMMED },
          },
        ]}
      >
        <Pressable
          role="button"
          aria-label={t('menu.close')}
          disabled={isClosing}
          onPress={dismissModal}
          style={{ flex: 1 }}
        />
      </Animated.View>
      <Animated.View
        role="menu"
        style={[
          {
            position: 'absolute',
            zIndex: isClosing ? 1 : 3,
            bottom: menuMarginBottom,
            left: MARGIN_LEFT,
            right: menuMarginRight,
            paddingHorizontal: scaleUsingWidth(16),
            borderWidth: 1,
            borderRadius: scaleUsingWidth(24),
            borderColor: THEME.info[100],
            backgroundColor: THEME.white,
            // Two presses would open two screens.
            pointerEvents: isClosing ? 'none' : 'auto',
          },
          {
            ...FADE,
            animationTimingFunction: BACK_IN_OUT,
            animationName: isClosing ? { from: full, to: small } : { from: small, to: full },
          },
        ]}
      >
        <ActionsMenuList dismissModal={dismissModal} firstRef={firstAction} />
      </Animated.View>
    </Animated.View>
  );
}

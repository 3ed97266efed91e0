/*
 * Draws the round button of the create menu and moves it between its states: lowered, raised as a
 * plus, and raised as a cross. The parent holds the state; a change of isRaised or isOpen is
 * enough to start the Reanimated transitions. While lowered, the button is kept from touch,
 * keyboard focus and screen readers.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { TapbarPlus } from '@/ui/icons/TapbarPlus';
import {
  ACTIONS_MENU_BUTTON_SIZE,
  BACK_IN_OUT,
  BACK_OUT,
  BUTTON_TURN,
  MENU_MARGIN_RIGHT,
} from './actionsMenu';

type ActionsMenuButtonProps = {
  /** How far it stands above the bottom of the screen. */
  bottom: number;
  /** Otherwise it rests behind the tab bar. */
  isRaised: boolean;
  isOpen: boolean;
  disabled: boolean;
  onPress: () => void;
};

/**
 * The outer view turns while lowered and the inner one while open, so the angles add up: raised
 * and closed gives 0 degrees, raised and open 45, which makes the plus a cross.
 */
const turn = (isTurned: boolean) => ({ rotate: isTurned ? '45deg' : '0deg' });

/** The "+" that opens the create actions, and the cross that closes them. */
export function ActionsMenuButton({ bottom, isRaised, isOpen, disabled, onPress }: ActionsMenuButtonProps) {
  const { t } = useTranslation();
  // Up is negative: with bottom at 80, the raised button moves by -80. The shift stands before the
  // turn, so the path stays vertical instead of following the turned axis. When open, zIndex 101
  // is one more than the 100 of ActionsMenuModal, which keeps the cross above the dimmed page if
  // both share a parent.
  return (
    <Animated.View
      aria-hidden={!isRaised}
      style={{
        position: 'absolute',
        zIndex: isOpen ? 101 : 2,
        right: MENU_MARGIN_RIGHT,
        bottom: 0,
        pointerEvents: isRaised ? 'auto' : 'none',
        transform: [{ translateY: isRaised ? -bottom : 0 }, turn(!isRaised)],
        transitionProperty: 'transform',
        transitionDuration: BUTTON_TURN,
        transitionTimingFunction: isRaised ? BACK_OUT : BACK_IN_OUT,
      }}
    >
      <TouchableDim
        aria-label={t(isOpen ? 'menu.close' : 'menu.open')}
        aria-expanded={isOpen}
        disabled={disabled || !isRaised}
        tabIndex={isRaised ? 0 : -1}
        onPress={onPress}
        style={{
          width: ACTIONS_MENU_BUTTON_SIZE,
          height: ACTIONS_MENU_BUTTON_SIZE,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: ACTIONS_MENU_BUTTON_SIZE / 2,
          backgroundColor: disabled ? THEME.primary[100] : THEME.primary.default,
        }}
      >
        <Animated.View
          style={{
            transform: [turn(isOpen)],
            transitionProperty: 'transform',
            transitionDuration: BUTTON_TURN,
          }}
        >
          <View>
            <TapbarPlus size={24} color={disabled ? THEME.info[300] : THEME.white} />
          </View>
        </Animated.View>
      </TouchableDim>
    </Animated.View>
  );
}

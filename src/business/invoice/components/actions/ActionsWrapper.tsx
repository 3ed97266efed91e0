import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { useCanCreateDocuments } from '@/business/invoice/hooks/useCanCreateDocuments';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { useBackButtonToClose } from '@/ui/modals/useBackButtonToClose';
import { useTabBarHeight } from '@/ui/tab-bar/TabBarHeight';
import { ActionsMenuButton } from './ActionsMenuButton';
import { ActionsMenuModal } from './ActionsMenuModal';
import { ACTIONS_MENU_BUTTON_SIZE, MENU_FADE, MENU_GAP, MENU_MARGIN_RIGHT } from './actionsMenu';

/** Where the button shows: the first screen of the tab may not have told its own name yet. */
const DOCUMENTS_HOME = ['INVOICE_MAIN', 'TABBAR_INVOICE'];

/** A browser lets touches through to the page only if a style sheet says so. */
const STYLES = StyleSheet.create({
  room: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
});

type ActionsWrapperProps = {
  /** The deepest one within the tabs. */
  screenInFront: string;
  /** Told whether the menu lies over the page, which screen readers then pass over. */
  setIsPageCovered: (isCovered: boolean) => void;
  /** The tab bar's row. */
  children: ReactNode;
};

/** The tab bar with the button that opens the create actions. */
export function ActionsWrapper({ screenInFront, setIsPageCovered, children }: ActionsWrapperProps) {
  const dispatch = useDispatch();
  const { canCreateDocuments } = useCanCreateDocuments();
  const { tabBarHeight } = useTabBarHeight();
  // Older Androids leave their bars out of the window's height, and the menu would not dim the top of the page.
  const { height } = useSafeAreaFrame();
  const [menu, setMenu] = useState<'closed' | 'open' | 'closing'>('closed');
  const isRaised = DOCUMENTS_HOME.includes(screenInFront);
  const buttonActiveBottom = tabBarHeight + MENU_GAP;
  const buttonTop = buttonActiveBottom + ACTIONS_MENU_BUTTON_SIZE;

  useEffect(() => {
    if (menu !== 'closing') return;
    // Not at the animation's end: one that is cut short tells nothing, and the layer would swallow every press.
    const end = setTimeout(() => setMenu('closed'), MENU_FADE);
    return () => clearTimeout(end);
  }, [menu]);
  const isOpen = menu === 'open';
  useEffect(() => setIsPageCovered(isOpen), [isOpen, setIsPageCovered]);
  // A link may lead to another tab meanwhile.
  if (!isRaised && isOpen) setMenu('closing');

  function open() {
    dispatch(trackEvent(EnumTrackedEvents.OPEN_ACTION_MENU));
    setMenu('open');
  }
  function dismissModal() {
    dispatch(trackEvent(EnumTrackedEvents.CLOSE_ACTION_MENU));
    setMenu('closing');
  }
  useBackButtonToClose(isOpen, dismissModal);
  const presses = { closed: open, open: dismissModal, closing: () => {} };

  return (
    <View
      style={[
        STYLES.room,
        // A press outside of it would be lost.
        { height: menu === 'closed' ? buttonTop + MENU_GAP : height },
      ]}
    >
      <ActionsMenuButton
        bottom={buttonActiveBottom}
        isRaised={isRaised}
        isOpen={isOpen}
        disabled={!canCreateDocuments}
        onPress={presses[menu]}
      />
      {menu !== 'closed' && (
        <ActionsMenuModal
          menuMarginBottom={buttonTop + MENU_GAP}
          menuMarginRight={MENU_MARGIN_RIGHT}
          isClosing={menu === 'closing'}
          dismissModal={dismissModal}
        />
      )}
      {children}
    </View>
  );
}

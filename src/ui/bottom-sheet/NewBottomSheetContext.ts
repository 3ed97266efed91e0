/*
 * Carries the scroll position, the two stops and the header's measuring callback from the
 * container to the parts inside it.
 */
import { createContext, useContext } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { getSheetOffsets } from './getSheetOffsets';

type NewBottomSheetValue = {
  /**
   * A shared value and not state, so scrolling moves the parts without rendering them again.
   */
  scrollY: SharedValue<number>;
  stops: ReturnType<typeof getSheetOffsets>;
  topContainerHeight: number;
  onInnerHeaderLayout: (event: LayoutChangeEvent) => void;
};

/**
 * Undefined by default, which lets the hook below tell that there is no provider.
 */
export const NewBottomSheetContext = createContext<NewBottomSheetValue | undefined>(undefined);

export function useNewBottomSheetContext(): NewBottomSheetValue {
  const value = useContext(NewBottomSheetContext);
  if (!value) throw new Error('useNewBottomSheetContext should be used in NewBottomSheetContext.Provider');
  return value;
}

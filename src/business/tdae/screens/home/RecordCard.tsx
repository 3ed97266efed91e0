/*
 * Wraps its children in a white, shadowed, rounded container that can be pressed as a button.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';

type RecordCardProps = {
  onPress: () => void;
  disabled?: boolean;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A declaration as a card that leads to it. */
export function RecordCard({ onPress, disabled, style, children }: RecordCardProps) {
  // The given style comes after the padding in the array, so it can override it. It lands on the
  // inner container: a row direction lays out the children, not the pressable area.
  return (
    <Pressable role="button" disabled={disabled} onPress={onPress}>
      <WhiteRoundedContainer
        shadowed
        radius={16}
        withDefaultPadding={false}
        style={[{ padding: scaleUsingWidth(16) }, style]}
      >
        {children}
      </WhiteRoundedContainer>
    </Pressable>
  );
}

import type { ReactNode } from 'react';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
/** Scrolls one page of the funnel, with the field that has the focus above the keyboard. */
export function FunnelScrollView({ children }: { children: ReactNode }) {
  return (
    <KeyboardAwareScrollViewWrapper
      contentContainerStyle={{
        gap: scaleUsingHeight(16),
        paddingHorizontal: scaleUsingWidth(24),
        paddingVertical: scaleUsingHeight(16),
      }}
    >
      {children}
    </KeyboardAwareScrollViewWrapper>
  );
}

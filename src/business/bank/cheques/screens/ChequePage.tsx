/*
 * Lays out its children in a centred, evenly spaced column that scrolls when it is higher than the
 * page.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { WhitePage } from '@/ui/pages/WhitePage';

/** A page that presents something, and may be higher than the screen. */
export function ChequePage({ children }: { children: ReactNode }) {
  // `flexGrow: 1` stretches short content to the full height; without it a child with an automatic
  // top margin could not move to the bottom.
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ alignSelf: 'stretch' }}
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          gap: scaleUsingHeight(16),
          padding: scaleUsingWidth(20),
        }}
      >
        {children}
      </ScrollView>
    </WhitePage>
  );
}

import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { THEME } from '@/core/brand/theme';

/** White ground for the sections that are no page or modal themselves. */
export function GalleryPage({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: THEME.white }}
      contentContainerStyle={{ padding: 16, gap: 12 }}
    >
      {children}
    </ScrollView>
  );
}

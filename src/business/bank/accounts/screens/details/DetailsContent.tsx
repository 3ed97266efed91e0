/*
 * Lays out a scrolling column with the modal's header, a centred badge and then the children. The
 * children are direct items of the column, so the same gap separates them without margins of their
 * own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';

type DetailsContentProps = { badge: ReactNode; children: ReactNode };

/** The column that the details of every account share. */
export function DetailsContent({ badge, children }: DetailsContentProps) {
  return (
    <ModalScrollView
      containerStyle={{
        gap: scaleUsingHeight(16),
        paddingHorizontal: scaleUsingWidth(16),
        paddingBottom: scaleUsingHeight(16),
      }}
    >
      <ModalHeader />
      <View style={{ alignItems: 'center' }}>{badge}</View>
      {children}
    </ModalScrollView>
  );
}

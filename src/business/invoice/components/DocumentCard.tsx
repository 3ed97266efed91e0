import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { List } from '@/ui/list/List';

/** A part of a document, in a white box. */
export const DocumentCard = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <List.ListItemsContainer shadowed radius={16} withDefaultPadding={false} style={style}>
    {children}
  </List.ListItemsContainer>
);

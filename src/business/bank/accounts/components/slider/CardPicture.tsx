import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { IconProps } from '@/ui/icons/IconSvg';

/** The picture of a card that is no account; it begins at 22 % of the card's width and takes its whole height. */
export function CardPicture({ picture: Picture }: { picture: ComponentType<IconProps> }) {
  return (
    <View style={{ position: 'absolute', top: 0, bottom: 0, left: '22%', right: '22%' }}>
      <Picture width="100%" height="100%" />
    </View>
  );
}

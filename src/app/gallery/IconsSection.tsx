/*
 * Lays out the icon set as a grid of five columns, each cell 20 % wide, with the key under the
 * drawing. Size and color come from the caller and go to the icons unchanged.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import type { IconProps } from '@/ui/icons/IconSvg';
import { Icons } from '@/ui/icons/Icons';
import { GalleryPage } from './GalleryPage';

/**
 * Left undefined, they let each icon use its own defaults.
 */
type IconsSectionProps = { size?: number; color?: string };

/** Every icon above its key. */
export function IconsSection({ size, color }: IconsSectionProps) {
  // Taken out of the loop because it is drawn with a height instead of a size. It gets its own
  // cell at the end, 24 high, with a fallback color.
  const { VerticalDashedLine, ...icons } = Icons;
  return (
    <GalleryPage>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 }}>
        {(Object.entries(icons) as [string, ComponentType<IconProps>][]).map(([name, Icon]) => (
          <View key={name} style={{ width: '20%', alignItems: 'center' }}>
            <Icon size={size} color={color} />
            <Typography.Text text={name} weight="H7" numberOfLines={1} />
          </View>
        ))}
        <View style={{ width: '20%', alignItems: 'center' }}>
          <VerticalDashedLine height={24} color={color ?? THEME.info[600]} />
          <Typography.Text text="VerticalDashedLine" weight="H7" numberOfLines={1} />
        </View>
      </View>
    </GalleryPage>
  );
}

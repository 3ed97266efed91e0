/*
 * Draws one row of the mandate card: an icon on a tinted background, with a light label and the
 * value in bold beside it. A row without a value takes no space, so the caller can pass on
 * optional details without checking them first.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import type { IconProps } from '@/ui/icons/IconSvg';
import { BackgroundIcon } from '@/ui/list/BackgroundIcon';

type MandateLineViewProps = { icon: ComponentType<IconProps>; label: string; value?: string };

/** One entry of the mandate, if it has a value. */
export function MandateLineView({ icon, label, value }: MandateLineViewProps) {
  // An empty string counts as missing too, so a label is never left without its text.
  if (!value) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      <BackgroundIcon icon={icon} colorIcon={THEME.primary.default} backgroundColor={THEME.primary[90]} />
      <View style={{ flex: 1 }}>
        <Typography.Text text={label} family="MUKTA_LIGHT" weight="H6" color={THEME.info.default} />
        <Typography.Text text={value} family="MUKTA_BOLD" weight="H5" />
      </View>
    </View>
  );
}

/*
 * Draws the centred icon, title and description that open the pages of these settings.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import type { IconProps } from '@/ui/icons/IconSvg';
import { PageHeading } from '@/ui/pages/PageHeading';

type SettingHeadingProps = { icon: ComponentType<IconProps>; title: string; desc: string };

/**
 * The icon is renamed with a capital because JSX takes a lower-case tag for a built-in element and
 * not for the component held by the variable.
 */
export function SettingHeading({ icon: Icon, title, desc }: SettingHeadingProps) {
  return (
    <View style={{ alignItems: 'center', gap: scaleUsingHeight(8) }}>
      <Icon size={48} color={THEME.primary.default} />
      <PageHeading text={title} />
      <Typography.Text text={desc} family="MUKTA_REGULAR" weight="H4" color={THEME.info[500]} centered />
    </View>
  );
}

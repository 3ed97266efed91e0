/*
 * Draws a bordered box that lists pairs of an icon and a label, one line each. The variant picks
 * three colours from a table built once from the theme, for the border, the background and the
 * icons. The labels keep one colour in each variant.
 */
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FIXED_COLORS, THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';
import type { IconProps } from '@/ui/icons/IconSvg';

const { info, primary, danger } = THEME;

/**
 * The keys are also the accepted variants, since the type of the prop is derived from them. The
 * info entry takes its icon colour from primary, not from info.
 */
const COLORS = {
  info: { border: info[100], background: info[90], icon: primary[500] },
  primary: { border: primary[100], background: primary[90], icon: primary[500] },
  danger: { border: danger[100], background: danger[90], icon: danger[500] },
};

type InformationContainerProps = {
  /** No label may stand twice. */
  data: { icon: ComponentType<IconProps>; label: string }[];
  variant?: keyof typeof COLORS;
  style?: StyleProp<ViewStyle>;
};

/** A tinted box with a line for each thing that an offer includes, a deletion removes and the like. */
export function InformationContainer({ data, variant = 'info', style }: InformationContainerProps) {
  // The labels serve as React keys below, which is why two equal ones would clash. An empty list
  // still draws the box, with its border and padding.
  const colors = COLORS[variant];
  return (
    <View
      style={[
        {
          alignSelf: 'stretch',
          marginVertical: 24,
          paddingVertical: 12,
          paddingHorizontal: 16,
          borderWidth: 1,
          borderRadius: 16,
          borderColor: colors.border,
          backgroundColor: colors.background,
        },
        style,
      ]}
    >
      {data.map(({ icon: Icon, label }) => (
        <View key={label} style={{ flexDirection: 'row', alignItems: 'center', paddingVertical: 4 }}>
          <Icon color={colors.icon} />
          <Text
            text={label}
            family="MUKTA_LIGHT"
            color={FIXED_COLORS.info[600]}
            style={{ flex: 1, marginLeft: 16, marginRight: 20, fontSize: 16, lineHeight: 28 }}
          />
        </View>
      ))}
    </View>
  );
}

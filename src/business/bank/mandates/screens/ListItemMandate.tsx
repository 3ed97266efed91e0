import type { ComponentType } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { EnumMandateStatus } from '@/business/bank/mandates/mandatesConstants';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { type TextKey, useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Erase } from '@/ui/icons/Erase';
import type { IconProps } from '@/ui/icons/IconSvg';
import { OkRounded } from '@/ui/icons/OkRounded';
import { Pending } from '@/ui/icons/Pending';

type StatusLook = { text: TextKey; color: string; icon: ComponentType<IconProps> };

const { success, danger, info, primary } = THEME;

const LOOKS: Record<string, StatusLook | undefined> = {
  [EnumMandateStatus.ENABLED]: {
    text: 'mandates.status.activated',
    color: success.default,
    icon: OkRounded,
  },
  [EnumMandateStatus.DISABLED]: { text: 'mandates.status.disabled', color: danger.default, icon: Erase },
  [EnumMandateStatus.CLOSED]: { text: 'mandates.status.closed', color: info[300], icon: OkRounded },
  [EnumMandateStatus.OTHER]: { text: 'mandates.status.contactSupport', color: danger.default, icon: Erase },
};
const PENDING: StatusLook = { text: 'mandates.status.pending', color: primary.default, icon: Pending };

type ListItemMandateProps = {
  label: string;
  labelColor?: string;
  status: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A label with how a mandate stands. */
export function ListItemMandate({
  label,
  labelColor = info[600],
  status,
  onPress,
  style,
}: ListItemMandateProps) {
  const { t } = useTranslation();
  const { text, color, icon: Icon } = LOOKS[status] ?? PENDING;
  const content = (
    <>
      <View style={{ flex: 1 }}>
        <Typography.Text text={label} family="MUKTA_BOLD" weight="H4" color={labelColor} />
        <Typography.Text text={t(text)} family="MUKTA_REGULAR" weight="H5" color={color} />
      </View>
      <Icon size={24} color={color} />
    </>
  );
  const rowStyle: StyleProp<ViewStyle> = [
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaleUsingWidth(12),
      minHeight: scaleUsingHeight(58),
      paddingHorizontal: scaleUsingWidth(16),
      paddingVertical: scaleUsingHeight(10),
    },
    style,
  ];
  if (!onPress) return <View style={rowStyle}>{content}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={rowStyle}>
      {content}
    </Pressable>
  );
}

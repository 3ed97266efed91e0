import { type StyleProp, View, type ViewStyle } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';

export type Information = {
  /** Unique in its list. */
  label: string;
  /** May have several lines. */
  value: string;
};

type InformationsProps = { data: Information[]; style?: StyleProp<ViewStyle> };

/** Labels over what is known of the user or the company. */
export function Informations({ data, style }: InformationsProps) {
  return (
    <View style={[{ padding: 16, gap: 24 }, style]}>
      {data.map(({ label, value }) => (
        <View key={label}>
          <Typography.Text
            text={label}
            family="MONTSERRAT_BOLD"
            weight="H6"
            color={THEME.info[400]}
            style={{ textTransform: 'uppercase' }}
          />
          <Typography.Text text={value} family="MUKTA_REGULAR" weight="H4" color={THEME.info[600]} />
        </View>
      ))}
    </View>
  );
}

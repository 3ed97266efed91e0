/*
 * Draws a bordered card with a title, a line of content under it and an arrow at the right,
 * pressable as a whole. It keeps no state: the parent supplies both texts and decides what a press
 * does.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { RightArrow } from '@/ui/icons/RightArrow';

type DocumentsConfigurationItemProps = {
  title: string;
  /**
   * Cut to one line, like the title, so a long value can't make the card taller.
   */
  content: string;
  onPress: () => void;
  /**
   * Goes to the touchable around the card, after its own stretch: a caller can add margins or
   * replace alignSelf, but the border and padding belong to the inner box.
   */
  style?: StyleProp<ViewStyle>;
};

/** A card that leads to one setting. */
export const DocumentsConfigurationItem = ({
  title,
  content,
  onPress,
  style,
}: DocumentsConfigurationItemProps) => (
  <TouchableScale onPress={onPress} style={[{ alignSelf: 'stretch' }, style]}>
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: scaleUsingWidth(8),
        paddingHorizontal: scaleUsingWidth(16),
        paddingVertical: scaleUsingHeight(12),
        borderWidth: 1,
        borderRadius: 8,
        borderColor: THEME.info[400],
      }}
    >
      <View style={{ flex: 1 }}>
        <Typography.Text text={title} numberOfLines={1} family="MUKTA_BOLD" weight="H4" />
        <Typography.Text
          text={content}
          numberOfLines={1}
          family="MUKTA_REGULAR"
          weight="H5"
          color={THEME.info[400]}
        />
      </View>
      <RightArrow color={THEME.info[400]} />
    </View>
  </TouchableScale>
);

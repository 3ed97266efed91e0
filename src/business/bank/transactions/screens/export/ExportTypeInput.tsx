/*
 * Draws one selectable card for a type of export, with a radio mark, a title and a description. It
 * keeps no state: a press reports the opposite of isFilled, and the card changes only once the
 * parent passes the new value back.
 */
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { useTranslation } from '@/core/texts/I18n';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { RadioMark } from '@/ui/forms/RadioMark';

type ExportTypeInputProps = {
  /**
   * Also part of the translation keys: 'simple' reads exportType.simple.label and
   * exportType.simple.description, so a new type needs both texts.
   */
  type: 'simple' | 'advanced';
  isFilled: boolean;
  /**
   * A press on a filled card sends false, so the parent decides whether a choice can be undone.
   */
  onValueChange: (isFilled: boolean) => void;
};

export function ExportTypeInput({ type, isFilled, onValueChange }: ExportTypeInputProps) {
  const { t } = useTranslation();
  // While this is true the card ignores presses, so the type can't change.
  const isHeld = useIsHeld();
  return (
    <TouchableScale
      role="radio"
      aria-checked={isFilled}
      disabled={isHeld}
      onPress={() => onValueChange(!isFilled)}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: scaleUsingWidth(12),
        marginBottom: scaleUsingHeight(8),
        padding: scaleUsingWidth(12),
        borderWidth: 1,
        borderRadius: 8,
        borderColor: isFilled ? THEME.primary.default : THEME.info[200],
        backgroundColor: THEME.white,
      }}
    >
      <RadioMark isFilled={isFilled} />
      <View style={{ flex: 1 }}>
        <Typography.Text
          text={t(`screens.bankExport.exportType.${type}.label`)}
          family="MUKTA_BOLD"
          weight="H4"
        />
        <Typography.Text
          text={t(`screens.bankExport.exportType.${type}.description`)}
          family="MUKTA_REGULAR"
          weight="H5"
          color={THEME.info[400]}
        />
      </View>
    </TouchableScale>
  );
}

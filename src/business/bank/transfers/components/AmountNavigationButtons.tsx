/*
 * Shows two buttons for the amount step: one opens the transfer ceilings, the other hands over to
 * `onNext`. On iOS they stand in a bar tied to the keyboard, elsewhere they are drawn where the
 * component is placed.
 */
import { useNavigation } from '@react-navigation/native';
import { InputAccessoryView, Platform, View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';

type AmountNavigationButtonsProps = {
  /** Ties the buttons to the input above whose keyboard they stand on an iPhone. */
  id: string;
  /**
   * Holds back the next button only; the ceilings can still be opened.
   */
  disabled: boolean;
  onNext: () => void;
};

export function AmountNavigationButtons({ id, disabled, onNext }: AmountNavigationButtonsProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const buttons = (
    <View style={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(12), backgroundColor: THEME.white }}>
      <Buttons.Ternary
        label={t('screens.transfer.amount.ceilingButton')}
        withoutSpacing
        onPress={() => navigate('MODAL_TRANSFER_CEILINGS')}
      />
      <Buttons.Primary
        label={t('common.next')}
        withoutSpacing
        noMargin
        disabled={disabled}
        onPress={onNext}
      />
    </View>
  );
  if (Platform.OS !== 'ios') return buttons;
  // `id` must equal the input's `inputAccessoryViewID`, or iOS doesn't show the bar with that
  // input.
  return <InputAccessoryView nativeID={id}>{buttons}</InputAccessoryView>;
}

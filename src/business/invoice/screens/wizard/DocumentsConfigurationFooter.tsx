/*
 * Draws the foot of a wizard step: a helper message, whatever the step passes as children, a
 * primary button that goes on and another that opens the exit modal. A press on the primary button
 * starts the write of the step number to DocumentsConfigurationStorage and then hands control to
 * the step's onPress, which decides what going on means. The footer holds no state, so the step
 * has to tell it when the button is disabled or loading.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { DocumentsConfigurationStorage } from '@/business/invoice/DocumentsConfigurationStorage';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { logException } from '@/core/errors/logging';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Message } from '@/ui/block/Message';

const TEXTS = 'screens.documentsConfiguration.common';

type DocumentsConfigurationFooterProps = {
  /** Remembered as done when the button is pressed. */
  step: number;
  /**
   * Called without arguments once the write of the step number has started, not when it has ended.
   */
  onPress: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  /**
   * Changes nothing but the label of the primary button, from "next" to "finalize".
   */
  isLast?: boolean;
  children?: ReactNode;
};

/** Leads to the next step, or out. */
export function DocumentsConfigurationFooter({
  step,
  onPress,
  disabled,
  isLoading,
  isLast = false,
  children,
}: DocumentsConfigurationFooterProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // A rejected write ends in logException, so it neither holds up onPress nor leaves an unhandled
  // rejection.
  function goOn() {
    // Where to go on another day is worth no waiting.
    DocumentsConfigurationStorage.setStepDone(step).catch(logException);
    onPress();
  }
  return (
    <View style={{ gap: scaleUsingHeight(12), paddingVertical: scaleUsingHeight(12) }}>
      <Message withIcon content={t(`${TEXTS}.helper`)} />
      {children}
      <Buttons.Primary
        label={t(isLast ? `${TEXTS}.finalize` : `${TEXTS}.next`)}
        withoutSpacing
        noMargin
        disabled={disabled}
        loading={isLoading}
        onPress={goOn}
      />
      <Buttons.Ternary
        label={t(`${TEXTS}.quit`)}
        withoutSpacing
        onPress={() => navigate('MODAL_DOCUMENTS_CONFIGURATION_EXIT')}
      />
    </View>
  );
}

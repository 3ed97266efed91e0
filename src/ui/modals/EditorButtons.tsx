/*
 * Ends an editing modal with two buttons: the first calls the given `submit`, the second goes
 * back. Validity and saving state belong to the caller.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';

/**
 * `canSubmit` holds back only the first button, so an invalid entry can still be abandoned.
 * `isSaving` disables cancelling, so that nobody leaves through it midway.
 */
type EditorButtonsProps = { canSubmit: boolean; isSaving: boolean; submit: () => void };

/** Saves the setting that a modal edits, or leaves it as it was. */
export function EditorButtons({ canSubmit, isSaving, submit }: EditorButtonsProps) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  return (
    <View style={{ gap: scaleUsingHeight(12), paddingVertical: scaleUsingHeight(20) }}>
      <Buttons.Primary
        label={t('screens.documentsConfiguration.common.validate')}
        withoutSpacing
        noMargin
        disabled={!canSubmit}
        loading={isSaving}
        onPress={submit}
      />
      <Buttons.Ternary
        label={t('screens.documentsConfiguration.common.cancel')}
        withoutSpacing
        disabled={isSaving}
        onPress={goBack}
      />
    </View>
  );
}

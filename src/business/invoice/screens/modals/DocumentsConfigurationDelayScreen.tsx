/*
 * Edits one number of days, a delay that belongs to either invoices or quotes. The route gives the
 * document type, the type picks the setting's name, and the form reads and writes that one
 * setting. While it is edited the value is text, shared by an input and a slider through the same
 * form field; it becomes a number again in the patch. A save that succeeds goes back to the screen
 * beneath.
 */
import { useNavigation } from '@react-navigation/native';
import { type Control, useController } from 'react-hook-form';
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import { patchSettings } from '@/business/invoice/documentActions';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { MAX_DAYS_LENGTH, readDays } from '@/business/invoice/readDays';
import { TERMS_SETTINGS, type TermsOf } from '@/business/invoice/termsSettings';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { t, useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { Slider } from '@/ui/forms/Slider';
import { object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { Cross } from '@/ui/icons/Cross';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';
import { EditorButtons } from '@/ui/modals/EditorButtons';

/**
 * The days stay a string while they are edited, so the field can be empty or half typed. readDays
 * turns them into a number, once to validate and once to save.
 */
type Values = { validity: string };

/** Only whole days: with any others no document could be validated later. */
const SCHEMA = object({
  validity: string().test(
    'days',
    t('errors.front.validity_delay'),
    (text = '') => !Number.isNaN(readDays(text)),
  ),
});

/**
 * The input and the slider are two views of one form field, so neither keeps a value of its own.
 * Typing 37 moves the slider's value to 37; dragging it to 45 writes '45' into the input. The
 * slider goes up to 90 in steps of 5, while the input is bounded by its length and by the schema,
 * so it can hold days that the slider has no step for. Empty text parses to NaN, which the slider
 * gets as 0, though the field itself stays empty.
 */
function DocumentsParametersDelayInput({ control, label }: { control: Control<Values>; label: string }) {
  const { t } = useTranslation();
  const { field } = useController({ control, name: 'validity' });
  return (
    <View style={{ gap: scaleUsingHeight(16) }}>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          gap: scaleUsingWidth(8),
        }}
      >
        <View style={{ width: scaleUsingWidth(68) }}>
          <FieldWrapper>
            <FieldTextInput
              inputRef={field.ref}
              aria-label={label}
              keyboardType="numeric"
              maxLength={MAX_DAYS_LENGTH}
              withLabel={false}
              value={field.value}
              onChangeText={field.onChange}
              onBlur={field.onBlur}
              style={{ textAlign: 'center' }}
            />
          </FieldWrapper>
        </View>
        <Typography.Text text={t('common.days')} family="MUKTA_REGULAR" weight="H4" />
      </View>
      <Slider
        label={label}
        value={Number.parseInt(field.value, 10) || 0}
        setValue={(days) => field.onChange(String(days))}
        maximumValue={90}
        step={5}
        // Its frame is a row only elsewhere.
        style={{ flex: 0 }}
      />
    </View>
  );
}

function DelayForm({ type, settings }: TermsOf & { settings: DocumentsSettings }) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  // The same key serves for the default value and for the patch. Reading one and writing another
  // would show a delay that the save doesn't change.
  const name = TERMS_SETTINGS[type].validity;
  // A setting that is null or undefined starts as an empty field, not as the text 'null' or
  // 'undefined'. A delay of 0 is kept, since ?? replaces neither 0 nor an empty string.
  const { control, submit, saving, isSaving, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues: { validity: String(settings[name] ?? '') },
    // The patch has a single computed key, so it names no other setting.
    save: ({ validity }) => patchSettings({ [name]: readDays(validity) }),
    onSuccess: goBack,
  });
  // Takes the state of the save, so it has to come after the form that creates it.
  useNoWayBack(saving);
  return (
    <View style={{ paddingHorizontal: scaleUsingWidth(20) }}>
      <DocumentsParametersDelayInput
        control={control}
        label={t(`screens.documentsConfiguration.delay.${type}.title`)}
      />
      <EditorButtons canSubmit={canSubmit} isSaving={isSaving} submit={submit} />
    </View>
  );
}

/** In how many days invoices are to be paid, or quotes accepted. */
export function DocumentsConfigurationDelayScreen({
  route,
}: ScreenProps<'MODAL_DOCUMENTS_CONFIGURATION_DELAY'>) {
  const { t } = useTranslation();
  const { type } = route.params;
  // The form is built inside LoadedSettings because its default value is read from the settings.
  return (
    <AdaptiveModal backIcon={Cross} header={t(`screens.documentsConfiguration.delay.${type}.title`)}>
      <LoadedSettings>{(settings) => <DelayForm type={type} settings={settings} />}</LoadedSettings>
    </AdaptiveModal>
  );
}

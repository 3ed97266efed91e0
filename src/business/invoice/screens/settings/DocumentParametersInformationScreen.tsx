/*
 * Edits the header and the footer of the documents in one form. Both texts start from the loaded
 * settings, are required, and are saved together in one patch; a success leaves the page.
 */
import { useNavigation } from '@react-navigation/native';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import { patchSettings } from '@/business/invoice/documentActions';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FormTextField } from '@/ui/forms/FormTextField';
import { object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { WhitePage } from '@/ui/pages/WhitePage';

/**
 * The keys are those of the settings themselves, so the form's values can be sent as they are.
 * Renaming one here would change what is patched.
 */
const SCHEMA = object({ header: string().required(), footer: string().required() });
/**
 * In the order in which they are drawn. "as const" keeps the names as literals, which lets each
 * one serve as a form field and as part of a text key.
 */
const FIELDS = [
  { name: 'header', multilineMinHeight: scaleUsingHeight(110) },
  { name: 'footer', multilineMinHeight: scaleUsingHeight(80) },
] as const;

function InformationForm({ settings: { header, footer } }: { settings: DocumentsSettings }) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  // Besides what the submit button needs, this takes the form itself, for its dirty state.
  const { control, form, submit, saving, isSaving, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues: { header, footer },
    // Sends both texts, even if one of them alone was changed.
    save: (values) => patchSettings(values),
    onSuccess: goBack,
  });
  useNoWayBack(saving);
  // The button is disabled when something was changed and the form can't be submitted. An
  // untouched form leaves it enabled: after clearing the header, isDirty is true and canSubmit
  // decides, but before any change isDirty is false and canSubmit has no say.
  return (
    <KeyboardAwareScrollViewWrapper
      contentContainerStyle={{ gap: scaleUsingHeight(12), padding: scaleUsingWidth(16) }}
    >
      {FIELDS.map(({ name, multilineMinHeight }) => (
        <FormTextField
          key={name}
          control={control}
          name={name}
          label={t(`screens.documentsParametersInformation.form.${name}.label`)}
          isErrorShownWhenEmpty={false}
          withCounter
          maxLength={500}
          multiline
          multilineMinHeight={multilineMinHeight}
          autoCapitalize="none"
        />
      ))}
      <Buttons.Primary
        label={t('common.validate')}
        withoutSpacing
        disabled={form.formState.isDirty && !canSubmit}
        loading={isSaving}
        onPress={submit}
      />
    </KeyboardAwareScrollViewWrapper>
  );
}

/** The texts at the top and the bottom of every document. */
export const DocumentParametersInformationScreen = () => (
  <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
    <LoadedSettings>{(settings) => <InformationForm settings={settings} />}</LoadedSettings>
  </WhitePage>
);

/*
 * Edits one free text of the settings in a modal. The document type and the name of the text
 * together pick the setting, the name alone picks the schema, and both pick the label. The form
 * mounts once the settings are there, patches just that setting, and goes back when the save
 * succeeds.
 */
import { useNavigation } from '@react-navigation/native';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import { patchSettings } from '@/business/invoice/documentActions';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { TERMS_SETTINGS, type TermsOf } from '@/business/invoice/termsSettings';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FormTextField } from '@/ui/forms/FormTextField';
import { object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { Cross } from '@/ui/icons/Cross';
import { EditorButtons } from '@/ui/modals/EditorButtons';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { Modal } from '@/ui/modals/Modal';
import { ModalTitle } from '@/ui/modals/ModalTitle';

/**
 * The name is a key of both TERMS_SETTINGS[type] and SCHEMAS, so a further text needs an entry in
 * each, and a label for each type.
 */
type TextOf = TermsOf & { name: 'terms' | 'mention' };

/**
 * A mention may be left empty, which lets the user erase it; the terms may not.
 */
const SCHEMAS = {
  terms: object({ text: string().required() }),
  mention: object({ text: string() }),
};

function TermsTextForm({ type, name, settings }: TextOf & { settings: DocumentsSettings }) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  // Resolved once for reading and writing, so the text that is shown is the one that gets
  // replaced.
  const setting = TERMS_SETTINGS[type][name];
  const { control, submit, saving, isSaving, canSubmit } = useSavingForm({
    schema: SCHEMAS[name],
    defaultValues: { text: settings[setting] ?? '' },
    // The form calls its field 'text' whatever it edits; the real name of the setting comes back
    // here, as the one key of the patch.
    save: ({ text }) => patchSettings({ [setting]: text }),
    onSuccess: goBack,
  });
  // Takes the state of the save, which the form above creates.
  useNoWayBack(saving);
  return (
    <>
      <FormTextField
        control={control}
        name="text"
        label={t(`screens.documentsParametersTerms.${type}.form.${name}.label`)}
        isErrorShownWhenEmpty={false}
        withCounter
        maxLength={500}
        multiline
        multilineMinHeight={scaleUsingHeight(100)}
        autoCapitalize="none"
      />
      <EditorButtons canSubmit={canSubmit} isSaving={isSaving} submit={submit} />
    </>
  );
}

/** One text of the terms. It scrolls with its buttons: a long text and the keyboard leave little room. */
export function TermsTextModal({ title, content, ...textOf }: TextOf & { title: string; content: string }) {
  // Title and content are used here; the rest of the props, type and name, goes on to the form
  // untouched.
  return (
    <Modal size={EnumModalSize.SMALL} backIcon={Cross}>
      <ModalTitle text={title} />
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(20), paddingBottom: 0 }}
      >
        <Typography.Text text={content} family="MUKTA_REGULAR" weight="H4" color={THEME.info[500]} centered />
        <LoadedSettings>{(settings) => <TermsTextForm {...textOf} settings={settings} />}</LoadedSettings>
      </KeyboardAwareScrollViewWrapper>
    </Modal>
  );
}

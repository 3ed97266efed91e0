/*
 * Lets the user edit and save the VAT settings. LoadedSettings passes them to VatSettings, which
 * is a component of its own because its form hook needs them as initial values. A save that
 * succeeds goes back by itself.
 */
import { useNavigation } from '@react-navigation/native';
import { DocumentsParametersVatForm } from '@/business/invoice/components/DocumentsParametersVatForm';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { useDocumentsVatForm } from '@/business/invoice/hooks/useDocumentsVatForm';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';

function VatSettings({ settings }: { settings: DocumentsSettings }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // goBack leaves whichever route holds the form, so the page and the modal need no handler of
  // their own.
  const { control, submit, saving, isSaving, canSubmit } = useDocumentsVatForm({
    initialValues: settings,
    onSuccess: navigation.goBack,
  });
  // Leaving is held up only as long as the save runs.
  useNoWayBack(saving);
  return (
    <>
      <DocumentsParametersVatForm control={control} />
      <Buttons.Primary
        label={t('common.save')}
        disabled={!canSubmit}
        loading={isSaving}
        onPress={submit}
        style={{ alignSelf: 'stretch' }}
      />
    </>
  );
}

/** The VAT settings with their button, for a page and for a modal. */
export const DocumentParametersVat = () => (
  <LoadedSettings>{(settings) => <VatSettings settings={settings} />}</LoadedSettings>
);

/*
 * Lets the user choose the logo and the colour of the documents, look at a sample and save, as the
 * last step of the set-up. LoadedSettings passes the settings to AppearanceStep, whose look starts
 * from them and feeds both the preview and the save. A sample opens in a modal. A finished save
 * removes the reminder, tracks the event and leaves for the invoices, where another modal opens.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import { DocumentsParametersColorInput } from '@/business/invoice/components/look/DocumentsParametersColorInput';
import { DocumentsParametersLogoInput } from '@/business/invoice/components/look/DocumentsParametersLogoInput';
import { previewDocumentSettingsPdf } from '@/business/invoice/documentActions';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { useDocumentsLook } from '@/business/invoice/hooks/useDocumentsLook';
import { useUpdateDocumentSettings } from '@/business/invoice/hooks/useUpdateDocumentSettings';
import { openInvoices } from '@/business/invoice/screens/summary/openInvoices';
import { useDeleteLocalNotification } from '@/business/notifications/hooks/useDeleteLocalNotification';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { DocumentsConfigurationFooter } from './DocumentsConfigurationFooter';
import { DocumentsConfigurationStepLayout } from './DocumentsConfigurationStepLayout';
import { STEP } from './stepStyle';

const TEXTS = 'screens.documentsConfiguration.fourthStep';

function AppearanceStep({ settings }: { settings: DocumentsSettings }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const { deleteLocalNotification } = useDeleteLocalNotification();
  // The look on the screen, which may differ from what is stored. The preview sends both logo and
  // colour, the save below only the colour.
  const { logo, setLogo, mainColor, setMainColor } = useDocumentsLook(settings);

  // Takes the present look, so a colour can be tried out without saving it first. The answer holds
  // the address of the sample, which is all that the modal needs.
  const [preview, previewing] = useAsync<[], { file: { url: string } }>(
    () => previewDocumentSettingsPdf({ logo, mainColor }),
    {
      onSuccess: (sample) => navigate('MODAL_DOCUMENTS_CONFIGURATION_PREVIEW', { uri: sample.file.url }),
    },
  );
  // The order matters at the end: openInvoices closes what lies above the tabs, this page
  // included, so the last modal has to come after it. It is opened through navigationRef, which
  // doesn't depend on this page still being there.
  const [save, saving] = useUpdateDocumentSettings(() => {
    deleteLocalNotification('CONFIGURATION_DOCUMENTS_NOTIFICATION');
    dispatch(trackEvent(EnumTrackedEvents.VALIDATE_TUTO_CONFIG_INVOICE));
    openInvoices();
    // In the same turn it could take the place of the tab.
    setTimeout(() => navigationRef.navigate('MODAL_DOCUMENTS_CONFIGURATION_DONE'), 0);
  });
  // Only the save holds the user here; a preview that is loading doesn't.
  useNoWayBack(saving);

  return (
    <DocumentsConfigurationStepLayout title={t(`${TEXTS}.title`)} body={t(`${TEXTS}.body`)}>
      <DocumentsParametersLogoInput
        logo={logo}
        onChange={setLogo}
        style={{ marginBottom: scaleUsingHeight(24) }}
      />
      <Typography.Text
        text={t(`${TEXTS}.documentsColor`)}
        family="MUKTA_BOLD"
        weight="H4"
        style={{ marginBottom: scaleUsingHeight(8) }}
      />
      <DocumentsParametersColorInput
        initialColor={mainColor}
        onChange={setMainColor}
        style={{ marginBottom: scaleUsingHeight(12) }}
      />
      <DocumentsConfigurationFooter
        step={3}
        isLast
        isLoading={saving.isLoading}
        onPress={() => save({ color: mainColor })}
      >
        <Buttons.Secondary
          label={t(`${TEXTS}.preview`)}
          withoutSpacing
          loading={previewing.isLoading}
          onPress={preview}
        />
      </DocumentsConfigurationFooter>
    </DocumentsConfigurationStepLayout>
  );
}

/** Logo and colour. Only stored settings end the set-up. */
export function DocumentsAppearanceConfigurationScreen({ onFocus }: StepPageProps) {
  // useFocusEffect runs its callback again when it gets another function while the page has the
  // focus. A caller that passes a new onFocus at each render makes it run each time.
  useFocusEffect(onFocus);
  // Takes back any flex that STEP sets: the content keeps its own height and can scroll when it is
  // taller than the screen.
  return (
    <KeyboardAwareScrollViewWrapper contentContainerStyle={{ ...STEP, flex: undefined }}>
      <LoadedSettings>{(settings) => <AppearanceStep settings={settings} />}</LoadedSettings>
    </KeyboardAwareScrollViewWrapper>
  );
}

/*
 * Shows the VAT step, which is the bottom of the wizard's stack. The settings from LoadedSettings
 * become the initial values of the form in VatStep; its button submits the form, and the form's
 * onSuccess leads to the next page. Once mounted, the screen also puts the later steps from
 * routeProps on top of itself, so that a returning user lands on the last of them with the earlier
 * ones beneath.
 */
import { CommonActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { DocumentsParametersVatForm } from '@/business/invoice/components/DocumentsParametersVatForm';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { useDocumentsVatForm } from '@/business/invoice/hooks/useDocumentsVatForm';
import { useDisableAndroidBackButton } from '@/core/navigation/navigationHelpers';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { DocumentsConfigurationFooter } from './DocumentsConfigurationFooter';
import { DocumentsConfigurationStepLayout } from './DocumentsConfigurationStepLayout';
import { STEP, STEP_MARGIN } from './stepStyle';

const TEXTS = 'screens.documentsConfiguration.firstStep';

/**
 * A component of its own because the form hook needs the settings as initial values, and hooks
 * can't be called in the render function of LoadedSettings.
 */
function VatStep({ settings, onStored }: { settings: DocumentsSettings; onStored: () => void }) {
  const { t } = useTranslation();
  const { control, submit, saving, isSaving, canSubmit } = useDocumentsVatForm({
    initialValues: settings,
    onSuccess: onStored,
  });
  // The next page opens from onStored, after the save, and not from the press itself. The wizard
  // test covers a user who quits in between.
  useNoWayBack(saving);
  return (
    <>
      <KeyboardAwareScrollViewWrapper>
        <DocumentsConfigurationStepLayout title={t(`${TEXTS}.title`)} body={t(`${TEXTS}.body`)}>
          {/* It brings its own margins. */}
          <View style={{ marginHorizontal: -STEP_MARGIN }}>
            <DocumentsParametersVatForm control={control} />
          </View>
        </DocumentsConfigurationStepLayout>
      </KeyboardAwareScrollViewWrapper>
      <DocumentsConfigurationFooter step={0} disabled={!canSubmit} isLoading={isSaving} onPress={submit} />
    </>
  );
}

/** The later steps that the user had reached, above this one. */
type LaterSteps = { laterSteps: string[] };

export function DocumentsVatConfigurationScreen({
  goToNextPage,
  onFocus,
  routeProps,
}: StepPageProps<object, LaterSteps>) {
  const navigation = useNavigation<Navigation>();
  // As in the other steps, a new onFocus function would run the effect again while this screen has
  // focus.
  useFocusEffect(onFocus);
  // It stays beneath the other steps and the modals, and holds for all of them.
  useDisableAndroidBackButton(() => {
    navigation.navigate('MODAL_DOCUMENTS_CONFIGURATION_EXIT');
    // By React Native's convention for the hardware back button, true marks the press as handled,
    // so the default way back does not run as well.
    return true;
  });

  // An effect event reads the current props and navigation without being a dependency, so the
  // effect below can run at mount alone.
  const openLaterSteps = useEffectEvent(() => {
    const names = routeProps?.laterSteps ?? [];
    // Without later steps the stack already is as it should be.
    if (names.length === 0) return;
    // All at once: of several navigations in one turn the first can get lost.
    navigation.dispatch(({ routes: [{ key, name }] }) =>
      CommonActions.reset({
        index: names.length,
        routes: [{ key, name: String(name) }, ...names.map((later) => ({ name: later }))],
      }),
    );
  });
  // At mount alone: a later run would throw the user back to the stored position.
  useEffect(() => openLaterSteps(), []);

  return (
    <View style={STEP}>
      <LoadedSettings>
        {(settings) => <VatStep settings={settings} onStored={() => goToNextPage()} />}
      </LoadedSettings>
    </View>
  );
}

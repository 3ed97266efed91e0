/*
 * Shows the step for the terms of invoices: a list of three items, each of which opens a modal for
 * the type INVOICE. LoadedSettings passes the settings to the render function, which takes the
 * payment days from them for the texts. As the step has no form of its own, its footer has nothing
 * to submit and goes straight to the next page.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { DocumentsConfigurationItem } from '@/business/invoice/components/DocumentsConfigurationItem';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import { SectionTitle } from '@/business/invoice/components/SectionTitle';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { DocumentsConfigurationFooter } from './DocumentsConfigurationFooter';
import { DocumentsConfigurationStepLayout } from './DocumentsConfigurationStepLayout';
import { STEP } from './stepStyle';

const TEXTS = 'screens.documentsConfiguration.thirdStep';
/**
 * A name is at once the React key and a part of two translation keys, so its spelling has to match
 * the texts. The const assertion keeps the modal names as literal types, which the typed navigate
 * can check.
 */
const ITEMS = [
  { name: 'payementDelay', modal: 'MODAL_DOCUMENTS_CONFIGURATION_DELAY' },
  { name: 'payementConditions', modal: 'MODAL_DOCUMENTS_CONFIGURATION_TERMS' },
  { name: 'freeMention', modal: 'MODAL_DOCUMENTS_CONFIGURATION_MENTION' },
] as const;

/** The terms of invoices. Each is saved in its own modal. */
export function DocumentsInvoicesConfigurationScreen({ goToNextPage, onFocus }: StepPageProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // React Navigation runs the callback again whenever it gets a new function while the screen has
  // focus, so onFocus should keep its identity between renders.
  useFocusEffect(onFocus);
  return (
    <View style={STEP}>
      <LoadedSettings>
        {({ invoicePaymentDays: days }) => (
          <>
            <ScrollView>
              <DocumentsConfigurationStepLayout title={t(`${TEXTS}.title`)} body={t(`${TEXTS}.body`)}>
                <SectionTitle text={t(`${TEXTS}.conditions.title`)} />
                {ITEMS.map(({ name, modal }) => (
                  <DocumentsConfigurationItem
                    key={name}
                    title={t(`${TEXTS}.conditions.${name}.title`)}
                    content={t(`${TEXTS}.conditions.${name}.content`, { days })}
                    onPress={() => navigate(modal, { type: 'INVOICE' })}
                    style={{ marginBottom: scaleUsingHeight(12) }}
                  />
                ))}
              </DocumentsConfigurationStepLayout>
            </ScrollView>
            <DocumentsConfigurationFooter step={2} onPress={() => goToNextPage()} />
          </>
        )}
      </LoadedSettings>
    </View>
  );
}

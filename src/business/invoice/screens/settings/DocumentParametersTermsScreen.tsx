/*
 * Lists the three terms of one document type: the delay, the conditions and the free mention. Each
 * item opens a modal that edits it, and passes the type on. The type comes from the route's
 * parameters, so two routes share this screen. Of the saved values, the delay is the one that is
 * printed here.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation, ScreenProps } from '@/app/routes/records';
import { DocumentsConfigurationItem } from '@/business/invoice/components/DocumentsConfigurationItem';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import { TERMS_SETTINGS } from '@/business/invoice/termsSettings';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { WhitePage } from '@/ui/pages/WhitePage';

const TEXTS = 'screens.documentsConfiguration';
/**
 * The texts are those of the set-up: its third step for invoices, its second for quotes. The keys
 * differ in more than the step, so they are written out for each type and not built from it.
 */
const CONTENTS = {
  INVOICE: {
    delay: `${TEXTS}.thirdStep.conditions.payementDelay.content`,
    terms: `${TEXTS}.thirdStep.conditions.payementConditions.content`,
    mention: `${TEXTS}.thirdStep.conditions.freeMention.content`,
  },
  ESTIMATE: {
    delay: `${TEXTS}.secondStep.conditions.validityDelay.content`,
    terms: `${TEXTS}.secondStep.conditions.acceptation.content`,
    mention: `${TEXTS}.secondStep.conditions.freeMention.content`,
  },
} as const;

/** The terms of invoices, or of quotes. */
export function DocumentParametersTermsScreen({
  route,
}: ScreenProps<'INVOICE_PARAMETERS_INVOICE_TERMS' | 'INVOICE_PARAMETERS_ESTIMATE_TERMS'>) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const { type } = route.params;
  // Chosen by the same type that goes to the modals, so that an item and the modal it opens speak
  // of the same documents.
  const contents = CONTENTS[type];
  // Both the delay shown here and the modal that edits it find the setting through
  // TERMS_SETTINGS[type].validity. If it holds 30, the text gets days = 30. The items for the
  // conditions and the mention show a fixed description, not the text that the user has saved.
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <LoadedSettings>
        {(settings) => (
          <View style={{ alignSelf: 'stretch', gap: scaleUsingHeight(12), padding: scaleUsingWidth(16) }}>
            <DocumentsConfigurationItem
              title={t(`${TEXTS}.delay.${type}.title`)}
              content={t(contents.delay, { days: settings[TERMS_SETTINGS[type].validity] })}
              onPress={() => navigate('MODAL_DOCUMENTS_CONFIGURATION_DELAY', { type })}
            />
            <DocumentsConfigurationItem
              title={t(`${TEXTS}.terms.${type}.title`)}
              content={t(contents.terms)}
              onPress={() => navigate('MODAL_DOCUMENTS_CONFIGURATION_TERMS', { type })}
            />
            <DocumentsConfigurationItem
              title={t(`${TEXTS}.mention.title`)}
              content={t(contents.mention)}
              onPress={() => navigate('MODAL_DOCUMENTS_CONFIGURATION_MENTION', { type })}
            />
          </View>
        )}
      </LoadedSettings>
    </WhitePage>
  );
}

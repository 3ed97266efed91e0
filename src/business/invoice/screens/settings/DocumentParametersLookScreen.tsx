/*
 * Lets the user choose a logo and a main colour. useDocumentsLook holds both, starting from the
 * loaded settings, and the two inputs report their changes to it. The button sends the colour
 * through the settings update, and a success goes back to the page before. Unlike the pages with
 * texts, this one has no form or schema.
 */
import { useNavigation } from '@react-navigation/native';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import { DocumentsParametersColorInput } from '@/business/invoice/components/look/DocumentsParametersColorInput';
import { DocumentsParametersLogoInput } from '@/business/invoice/components/look/DocumentsParametersLogoInput';
import { SectionTitle } from '@/business/invoice/components/SectionTitle';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { useDocumentsLook } from '@/business/invoice/hooks/useDocumentsLook';
import { useUpdateDocumentSettings } from '@/business/invoice/hooks/useUpdateDocumentSettings';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { WhitePage } from '@/ui/pages/WhitePage';

function Look({ settings }: { settings: DocumentsSettings }) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  // Needs settings that are loaded, hence the split between this component and the screen around
  // it.
  const { logo, setLogo, mainColor, setMainColor } = useDocumentsLook(settings);
  // goBack is the callback of the update; the second value is its state, which drives both the
  // button's spinner and the hook below.
  const [save, saving] = useUpdateDocumentSettings(goBack);
  useNoWayBack(saving);
  // The two inputs differ: the logo input gets the current logo at every drawing, whereas the
  // colour input takes its colour as an initial one. The button passes the colour alone; a logo
  // that was picked goes through setLogo and isn't part of this call.
  return (
    <KeyboardAwareScrollViewWrapper contentContainerStyle={{ padding: scaleUsingWidth(16) }}>
      <SectionTitle text={t('screens.documentsParametersLook.logo')} />
      <DocumentsParametersLogoInput
        logo={logo}
        onChange={setLogo}
        style={{ marginBottom: scaleUsingHeight(24) }}
      />
      <SectionTitle text={t('screens.documentsParametersLook.color')} />
      <DocumentsParametersColorInput
        initialColor={mainColor}
        onChange={setMainColor}
        style={{ marginBottom: scaleUsingHeight(24) }}
      />
      <Buttons.Primary
        label={t('common.validate')}
        withoutSpacing
        loading={saving.isLoading}
        onPress={() => save({ color: mainColor })}
      />
    </KeyboardAwareScrollViewWrapper>
  );
}

/** The logo and the colour of every document. */
export const DocumentParametersLookScreen = () => (
  <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
    <LoadedSettings>{(settings) => <Look settings={settings} />}</LoadedSettings>
  </WhitePage>
);

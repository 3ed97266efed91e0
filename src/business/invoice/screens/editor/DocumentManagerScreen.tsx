/*
 * Lays out the editor as a scrolling page: customer, lines, totals, parameters and the save
 * button, in that order. It holds no field values and passes none down, as the sections take
 * theirs from the store. Its own work is to load the settings when they are missing and to block
 * touches while the document is being deleted.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SectionTitle } from '@/business/invoice/components/SectionTitle';
import { deleteDocument, loadSettings } from '@/business/invoice/documentActions';
import { selectEditorOrder, selectHasLoadedDocumentsSettings } from '@/business/invoice/documentSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { WhitePage } from '@/ui/pages/WhitePage';
import { EditorCustomer } from './EditorCustomer';
import { EditorLines } from './EditorLines';
import { EditorParameters } from './EditorParameters';
import { EditorSaveButton } from './EditorSaveButton';
import { EditorTotals } from './EditorTotals';

/**
 * Writes the quote or invoice that whoever opens it has put into the store, with `setDocumentEditor`. All that is typed
 * goes there at once, and each part of the screen reads its own.
 */
export function DocumentManagerScreen() {
  const { t } = useTranslation();
  // The page renders without waiting for the settings, so each section has to cope with their
  // absence.
  const hasSettings = useSelector(selectHasLoadedDocumentsSettings);
  // Settings that are already in the store are not requested again.
  useLoad(loadSettings, { isNeeded: !hasSettings });
  // The current order is kept in the store, so this notices a deletion that the header has
  // started.
  const isDeleting = useSelector(selectEditorOrder)?.type === deleteDocument.type;

  // The part is also the middle of the text key: 'client' gives
  // screens.addEditDocument.client.title. A new section therefore needs a text under its own name.
  const title = (part: 'client' | 'services' | 'parameters') => (
    <SectionTitle
      text={t(`screens.addEditDocument.${part}.title`)}
      style={{ marginTop: scaleUsingHeight(20) }}
    />
  );
  return (
    <WhitePage
      headerSize="large"
      outsideTabNavigation
      // What is opened from here would outlive the document.
      pointerEvents={isDeleting ? 'none' : 'auto'}
      style={{ alignItems: 'stretch' }}
    >
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={{
          paddingHorizontal: scaleUsingWidth(16),
          paddingBottom: scaleUsingHeight(20),
        }}
      >
        {title('client')}
        <EditorCustomer />
        {title('services')}
        <EditorLines />
        <EditorTotals />
        {title('parameters')}
        <EditorParameters />
        <View style={{ marginTop: scaleUsingHeight(24) }}>
          <EditorSaveButton />
        </View>
      </KeyboardAwareScrollViewWrapper>
    </WhitePage>
  );
}

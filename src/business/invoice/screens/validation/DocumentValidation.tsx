import { useSelector } from 'react-redux';
import { getLastDocumentNumber, loadSettings } from '@/business/invoice/documentActions';
import { selectHasLoadedDocumentsSettings } from '@/business/invoice/documentSelectors';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useLoad } from '@/core/sagas/useLoad';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { Loaded } from '@/ui/containers/Loaded';
import { WhitePage } from '@/ui/pages/WhitePage';
import { NumberingForm } from './NumberingForm';

/** The last step of a quote or an invoice: it gets its number, and can't be taken back. */
export function DocumentValidation() {
  const documentId = useEditorField('id') ?? '';
  const lastNumber = useLoad<string>(() => getLastDocumentNumber({ documentId }));
  const hasSettings = useSelector(selectHasLoadedDocumentsSettings);
  const settings = useLoad(loadSettings, { isNeeded: !hasSettings });
  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
      {/* Defaults may stand in for the settings, but a number that is guessed breaks the series for good. */}
      <Loaded
        {...lastNumber}
        data={settings.isLoading ? null : lastNumber.data}
        isLoading={settings.isLoading || lastNumber.isLoading}
        placeholder={<ConditionalDisplay display={false} />}
      >
        {(lastDocumentNumber) => (
          <KeyboardAwareScrollViewWrapper contentContainerStyle={{ padding: scaleUsingWidth(16) }}>
            <NumberingForm lastDocumentNumber={lastDocumentNumber} />
          </KeyboardAwareScrollViewWrapper>
        )}
      </Loaded>
    </WhitePage>
  );
}

import { useSelector } from 'react-redux';
import { loadSettings } from '@/business/invoice/documentActions';
import { selectHasLoadedDocumentsSettings } from '@/business/invoice/documentSelectors';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useLoad } from '@/core/sagas/useLoad';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { WhitePage } from '@/ui/pages/WhitePage';
import { NumberingForm } from './NumberingForm';
import { useLastDocumentNumber } from './useLastDocumentNumber';

/** The last step of a quote or an invoice: it gets its number, and can't be taken back. */
export function DocumentValidation() {
  const documentId = useEditorField('id') ?? '';
  const { isLoading, lastDocumentNumber } = useLastDocumentNumber(documentId);
  const hasSettings = useSelector(selectHasLoadedDocumentsSettings);
  const settings = useLoad(loadSettings, { isNeeded: !hasSettings });
  const isReady = !isLoading && !settings.isLoading;
  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <ConditionalDisplay display={isReady}>
        <KeyboardAwareScrollViewWrapper contentContainerStyle={{ padding: scaleUsingWidth(16) }}>
          {/* Its first values come from both, or from what stands in for them after a failure. */}
          <NumberingForm lastDocumentNumber={lastDocumentNumber} />
        </KeyboardAwareScrollViewWrapper>
      </ConditionalDisplay>
    </WhitePage>
  );
}

/*
 * Asks for confirmation, then sets the status of the document in the editor to CANCELLED. Success
 * and failure end in the same place, the invoices, and that is what leaves the modal after a
 * confirmation.
 */
import { updateDocumentStatus } from '@/business/invoice/documentActions';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';
import { openInvoices } from './openInvoices';

const TEXTS = 'screens.documentsActions.cancel';

/** Asks before a document is cancelled. It leads to the documents in any case: of a failure the banner tells. */
export function DocumentActionScreen() {
  const { t } = useTranslation();
  // The document isn't a parameter of the route: it is the one that the editor's state holds.
  const id = useEditorField('id') ?? '';
  const [cancel, cancellation] = useAsync(() => updateDocumentStatus({ id, status: 'CANCELLED' }), {
    onSuccess: openInvoices,
    onError: openInvoices,
  });
  // Takes the state of the request, which the button shows too, as its spinner.
  useNoWayBack(cancellation);
  // The confirm button keeps the modal open, so the spinner is seen until one of the callbacks
  // opens the invoices.
  return (
    <MessageModal
      size={EnumModalSize.LARGE}
      picture={BrokenCup}
      title={t(`${TEXTS}.title`)}
      text={t(`${TEXTS}.warning`)}
      note={t(`${TEXTS}.details`)}
      buttons={[
        { label: t(`${TEXTS}.goBack`), kind: 'Secondary' },
        {
          label: t(`${TEXTS}.confirm`),
          kind: 'Primary',
          staysOpen: true,
          loading: cancellation.isLoading,
          onPress: cancel,
        },
      ]}
    />
  );
}

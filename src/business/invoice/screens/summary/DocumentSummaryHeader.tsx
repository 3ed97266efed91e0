/*
 * Draws the bar above a summary: the document's name, a way out to the invoices, and a menu of
 * actions. The actions work on the document in the editor's state, read from the store when they
 * run. Turning a quote into an invoice also sets the editor order, which hides the menu here and
 * makes the summary show its loader until the editor opens or the request fails.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector, useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { convertToInvoice } from '@/business/invoice/documentActions';
import { type State, selectDocumentEditor, selectEditorOrder } from '@/business/invoice/documentSelectors';
import { setDocumentEditor, setEditorOrder } from '@/business/invoice/documentSlice';
import { useDocumentName } from '@/business/invoice/hooks/useDocumentName';
import { THEME } from '@/core/brand/theme';
import { getCurrentRouteName, useDisableAndroidBackButton } from '@/core/navigation/navigationHelpers';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { Options } from '@/ui/icons/Options';
import { useChoiceSheet } from '@/ui/modals/useChoiceSheet';
import { type DocumentOption, getDocumentOptions } from './documentChoices';
import { openEditorOverInvoices, openInvoices } from './openInvoices';

/** Closes the summary, and offers what can be done with the document. */
export function DocumentSummaryHeader() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // The store itself rather than a selector: the handlers need the document as it is when pressed,
  // and the header needn't be drawn anew for each change to it.
  const store = useStore<State>();
  const title = useDocumentName();
  const showSheet = useChoiceSheet();
  const isConverting = Boolean(useSelector(selectEditorOrder));

  // Clearing the order after a failure brings back both the menu and the content of the summary.
  const stopWaiting = () => store.dispatch(setEditorOrder(null));
  const [convert] = useAsync(
    () => {
      const action = convertToInvoice({ documentId: selectDocumentEditor(store.getState()).id ?? '' });
      // Set before the action is returned to useAsync, so the summary is already waiting when the
      // request starts. It holds the type of that action.
      store.dispatch(setEditorOrder({ type: action.type }));
      return action;
    },
    { onSuccess: openEditorOverInvoices, onError: stopWaiting },
  );

  function duplicate() {
    // Five fields are copied. The id, the status and the PDF are left out, so the copy isn't tied
    // to the document it came from.
    const { title, discountRate, customer, items, type } = selectDocumentEditor(store.getState());
    store.dispatch(setDocumentEditor({ title, discountRate, customer, items, type }));
    openEditorOverInvoices();
  }

  // The Record type demands a handler for every option, so a new one in DocumentOption doesn't
  // compile until it is handled here.
  const run: Record<DocumentOption, () => unknown> = {
    cancel: () => navigate('MODAL_DOCUMENT_ACTION'),
    convertToInvoice: convert,
    duplicate,
  };
  // The options are worked out at the press, from the document as it is then, and each finds its
  // handler by name.
  const showOptions = () =>
    showSheet(
      getDocumentOptions(selectDocumentEditor(store.getState())).map((option) => ({
        label: t(`document.actions.${option}`),
        run: run[option],
      })),
      t('document.actions.back'),
    );

  // The route is checked at the press because this header can stay mounted beneath another screen.
  // With the summary in front, the invoices open and true is returned; with the cancel modal in
  // front, nothing is done here and false leaves the press to others.
  useDisableAndroidBackButton(() => {
    const isInFront = getCurrentRouteName() === 'INVOICE_DOCUMENT_SUMMARY';
    if (isInFront) openInvoices();
    return isInFront;
  });

  const options = {
    icon: <Options size={32} color={THEME.black} />,
    label: t('document.actions.title'),
    onPress: showOptions,
  };
  // No icon while an order is pending, so a second conversion can't be started from the menu.
  return (
    <NavBarLevel2
      title={title}
      noBackArrow
      backgroundColor={THEME.white}
      onClose={openInvoices}
      icons={isConverting ? [] : [options]}
    />
  );
}

/*
 * Shows a message with an animation and two buttons once the set-up is over. The first button puts
 * an invoice into the editor's state and then opens the editor; the other has no handler of its
 * own.
 */
import CONGRATS_ANIMATION from '@assets/animations/congrats.json';
import { useDispatch, useSelector } from 'react-redux';
import { setDocumentEditor } from '@/business/invoice/documentSlice';
import { openEditorOverInvoices } from '@/business/invoice/screens/summary/openInvoices';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { VectorAnimation } from '@/platform/animation';
import { MessageModal } from '@/ui/modals/MessageModal';

const TEXTS = 'screens.documentsConfiguration.done';
const SIZE = scaleUsingWidth(200);

/** Congratulates the user whose documents are set up, and leads to a first one. */
export function DocumentsConfigurationDoneScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Undefined without a user, so the title has to read well without a name too.
  const firstName = useSelector(selectAuthenticatedUser)?.firstName;

  function createInvoice() {
    // The type goes into the store before the editor opens: the call below passes nothing, so the
    // store is what carries it.
    dispatch(setDocumentEditor({ type: 'INVOICE' }));
    openEditorOverInvoices();
  }
  return (
    <MessageModal
      picture={<VectorAnimation source={CONGRATS_ANIMATION} width={SIZE} height={SIZE} />}
      title={t(`${TEXTS}.title`, { firstName })}
      text={t(`${TEXTS}.body`)}
      buttons={[
        // The editor closes the modal.
        { label: t(`${TEXTS}.buttons.createFirstInvoice`), staysOpen: true, onPress: createInvoice },
        { label: t(`${TEXTS}.buttons.end`) },
      ]}
    />
  );
}

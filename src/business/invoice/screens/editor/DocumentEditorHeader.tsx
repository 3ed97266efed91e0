/*
 * Shows the title bar of the editor, with a cross and, while the document can be submitted, a menu
 * of options. The cross, the Android back button and the menu all go through one function that
 * opens the choice sheet. The choices then either order a save or deletion that leads back, or
 * clear the editor and go back at once. Handlers read the store when they are pressed, so a
 * document that changed since the last render is judged as it is now.
 */
import { useSelector, useStore } from 'react-redux';
import { deleteDocument, persistDocument } from '@/business/invoice/documentActions';
import {
  type State,
  selectCanSubmitDocumentEditor,
  selectDocumentEditor,
  selectEditorOrder,
} from '@/business/invoice/documentSelectors';
import { setDocumentEditor, setEditorOrder } from '@/business/invoice/documentSlice';
import { useDocumentType } from '@/business/invoice/hooks/useDocumentType';
import { THEME } from '@/core/brand/theme';
import {
  getCurrentRouteName,
  goBackWithRef,
  useDisableAndroidBackButton,
} from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { Options } from '@/ui/icons/Options';
import type { Choice } from '@/ui/modals/useChoiceSheet';
import { useChoiceSheet } from '@/ui/modals/useChoiceSheet';
import { useEditorOrder } from './useEditorOrder';

/** Leads out of the editor, and asks before anything is lost. */
export function DocumentEditorHeader() {
  const { t } = useTranslation();
  const store = useStore<State>();
  const type = useDocumentType();
  const canSave = useSelector(selectCanSubmitDocumentEditor);
  const order = useEditorOrder();
  const showSheet = useChoiceSheet();

  // Shared by the cross and the options menu. The save goes back through its callback.
  const waysOut: Choice[] = [
    { label: t('common.saveAndLeave'), run: () => order(persistDocument(), goBackWithRef) },
    {
      label: t('common.leave'),
      // Emptying the editor first means that what was typed is gone from the store by the time the
      // previous screen shows.
      run() {
        store.dispatch(setDocumentEditor({}));
        goBackWithRef();
      },
    },
  ];

  // Opens no sheet while a deletion is the current order, since resetting the order to null below
  // would drop the deletion's too.
  function ask(choices: Choice[], cancelLabel: string) {
    if (selectEditorOrder(store.getState())?.type === deleteDocument.type) return;
    // Wherever a save under way would lead, the user has something else in mind by now.
    store.dispatch(setEditorOrder(null));
    showSheet(choices, cancelLabel);
  }

  // With nothing that could be submitted there is nothing to ask about, so it goes straight back.
  function handleClose() {
    if (selectCanSubmitDocumentEditor(store.getState())) ask(waysOut, t('common.goBack'));
    else goBackWithRef();
  }

  function showOptions() {
    const document = selectDocumentEditor(store.getState());
    const deletion: Choice = {
      label: t('document.actions.delete'),
      // Takes the document as it was when the menu opened. Unlike the save it hands over two
      // callbacks, and both lead back.
      run: () => order(deleteDocument(document), goBackWithRef, goBackWithRef),
    };
    // A document without an id has not been stored yet, so it gets the ways out without a
    // deletion.
    ask(document.id ? [deletion, ...waysOut] : waysOut, t('document.actions.back'));
  }

  // The first handler stays: like the cross it reads the document when it is pressed.
  useDisableAndroidBackButton(() => {
    // With another screen in front, such as that of a line, this returns false and does not touch
    // the editor.
    const isInFront = getCurrentRouteName() === 'INVOICE_DOCUMENT_MANAGER';
    if (isInFront) handleClose();
    return isInFront;
  });

  return (
    <NavBarLevel2
      title={t(`screens.addEditDocument.${type}.title`)}
      noBackArrow
      onClose={handleClose}
      backgroundColor={THEME.white}
      icons={
        canSave
          ? [
              {
                icon: <Options size={32} color={THEME.black} />,
                label: t('document.actions.title'),
                onPress: showOptions,
              },
            ]
          : []
      }
    />
  );
}

/*
 * Starts a new document: the editor's record is first replaced by one that holds only the type,
 * then the page opens and finds it there.
 */
import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import { setDocumentEditor } from '@/business/invoice/documentSlice';

/** Gives the function that opens the editor on a new document. */
export function useCreateDocument() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();
  return (type: EnumDocumentType) => {
    dispatch(setDocumentEditor({ type }));
    navigate('INVOICE_DOCUMENT_MANAGER');
  };
}

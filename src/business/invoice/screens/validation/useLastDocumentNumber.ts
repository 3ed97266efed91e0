import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { getLastDocumentNumber } from '@/business/invoice/documentActions';
import { useLoad } from '@/core/sagas/useLoad';

/** The last number given to a document of the same kind, asked for once. */
export function useLastDocumentNumber(documentId: string) {
  const { navigate } = useNavigation<Navigation>();
  const { data, isLoading } = useLoad<string | null>(() => getLastDocumentNumber({ documentId }), {
    onError: () => navigate('MODAL_TECHNICAL_ERROR'),
  });
  return { isLoading, lastDocumentNumber: data };
}

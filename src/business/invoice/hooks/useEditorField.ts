import { useSelector } from 'react-redux';
import { type State, selectDocumentEditor } from '@/business/invoice/documentSelectors';
import type { DocumentEditor } from '@/business/invoice/documentTypes';

/** One field of the document in the editor. Each part of the screen reads its own: a letter typed draws no other anew. */
export const useEditorField = <Name extends keyof DocumentEditor>(name: Name): DocumentEditor[Name] =>
  useSelector((state: State) => selectDocumentEditor(state)[name]);

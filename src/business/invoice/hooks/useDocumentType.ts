import { useState } from 'react';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';

/** Of the document in the editor. It outlives the record, which may be emptied while its page is still closing. */
export function useDocumentType(): EnumDocumentType {
  const type = useEditorField('type');
  const [last, setLast] = useState<EnumDocumentType>(type ?? 'INVOICE');
  if (type && type !== last) setLast(type);
  return type ?? last;
}

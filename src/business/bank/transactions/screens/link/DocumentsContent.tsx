import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import type { Document } from '@/business/invoice/documentTypes';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { GenericError } from '@/ui/block/GenericError';
import { RadioButtonList } from '@/ui/forms/RadioButtonList';
import { Bone } from '@/ui/skeleton/Bone';
import { DocumentsToLinkNoDocuments } from './DocumentsToLinkNoDocuments';
import { DocumentsToLinkNoResult } from './DocumentsToLinkNoResult';
import { DocumentToLinkItemContent } from './DocumentToLinkItemContent';
import { searchDocuments } from './linkableDocuments';

/**
 * Depends on no props, so it is built once for all renders.
 */
const PLACEHOLDER = (
  <View style={{ gap: scaleUsingHeight(8) }}>
    {[1, 2, 3, 4].map((key) => (
      <Bone key={key} width="100%" height={scaleUsingHeight(78)} />
    ))}
  </View>
);

type DocumentsContentProps = {
  type: EnumDocumentType;
  documents: Document[];
  isLoading: boolean;
  isError: boolean;
  reload: () => void;
  input: string;
  /**
   * While undefined, no row is marked.
   */
  selectedId?: string;
  onSelect: (document: Document) => void;
};

/** Stands in place of the list, and scrolls like it. */
const Notice = ({ children }: { children: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ flexGrow: 1 }}>
    {children}
  </ScrollView>
);

/** The documents of a tab that match the search, or why there are none. */
export function DocumentsContent({
  type,
  documents,
  isLoading,
  isError,
  reload,
  input,
  selectedId,
  onSelect,
}: DocumentsContentProps) {
  const { t } = useTranslation();
  if (isError) {
    return (
      <Notice>
        <GenericError body={t('screens.linkDocumentToTransaction.error.body')} onRefreshPress={reload} />
      </Notice>
    );
  }
  // Without this step, a list that hasn't arrived yet would be announced as having no documents.
  if (isLoading) return PLACEHOLDER;

  const found = searchDocuments(documents, input);
  // Emptiness has two causes: no documents at all, or some that the search text rules out. With 5
  // documents and no match, the customer sees the notice about the search.
  if (found.length === 0) {
    return (
      <Notice>
        {documents.length === 0 ? (
          <DocumentsToLinkNoDocuments documentType={type} />
        ) : (
          <DocumentsToLinkNoResult input={input} />
        )}
      </Notice>
    );
  }
  return (
    <RadioButtonList
      data={found.map((document) => ({
        key: document.id,
        document,
        isSelected: document.id === selectedId,
        // Hands over the whole document, so the parent needn't look it up by its id.
        onPress: () => onSelect(document),
      }))}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => <DocumentToLinkItemContent document={item.document} />}
    />
  );
}

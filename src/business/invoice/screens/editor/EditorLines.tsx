/*
 * Lists the lines of the document, each followed by a divider, and ends with a button to add one.
 * Both the lines and the button open the same modal, and the parameter makes the difference: a
 * line is passed to edit it, nothing to write a new one.
 */
import { useNavigation } from '@react-navigation/native';
import { Fragment, memo } from 'react';
import type { Navigation } from '@/app/routes/records';
import { Divider } from '@/business/invoice/components/Divider';
import { DocumentCard } from '@/business/invoice/components/DocumentCard';
import { DocumentLine } from '@/business/invoice/components/DocumentLine';
import type { DocumentItem } from '@/business/invoice/documentTypes';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Plus } from '@/ui/icons/Plus';

/**
 * Being memoized, it is skipped when the list renders again with the same line object. A line must
 * therefore be replaced in the store and not altered in place, or the old text stays.
 */
const Line = memo(function Line({ line }: { line: DocumentItem }) {
  const { navigate } = useNavigation<Navigation>();
  return (
    <TouchableDim onPress={() => navigate('MODAL_DOCUMENT_MANAGER_SERVICE', line)}>
      <DocumentLine line={line} isCut />
    </TouchableDim>
  );
});

/** What the document charges. */
export function EditorLines() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // An editor without items still gets the card and its button, which is how the first line is
  // added.
  const items = useEditorField('items') ?? [];
  return (
    <DocumentCard>
      {items.map((line) => (
        <Fragment key={line.id}>
          <Line line={line} />
          <Divider />
        </Fragment>
      ))}
      <Buttons.Ternary
        icon={Plus}
        label={t('screens.addEditDocument.services.button')}
        onPress={() => navigate('MODAL_DOCUMENT_MANAGER_SERVICE')}
      />
    </DocumentCard>
  );
}

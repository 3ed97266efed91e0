/*
 * Edits the optional title of the document in place and leads to the screen of its other
 * parameters. The title has no local state: each change of text is dispatched, and the input shows
 * what comes back from the store. A save started at any moment thus finds the title as last typed.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { Divider } from '@/business/invoice/components/Divider';
import { DocumentCard } from '@/business/invoice/components/DocumentCard';
import { updateDocumentEditor } from '@/business/invoice/documentSlice';
import { useDocumentType } from '@/business/invoice/hooks/useDocumentType';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { List } from '@/ui/list/List';

/**
 * The label of the title hangs below this prefix under the document's type, so each type needs a
 * text of its own there.
 */
const TEXTS = 'screens.addEditDocument';

export function EditorParameters() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const type = useDocumentType();
  // An empty string instead of undefined keeps the input controlled, so it is also cleared when
  // the editor is given a document without a title.
  const title = useEditorField('title') ?? '';
  return (
    <DocumentCard>
      <View style={{ padding: scaleUsingWidth(16) }}>
        <FieldWrapper>
          <FieldLabel value={title}>{t(`${TEXTS}.${type}.label`)}</FieldLabel>
          <FieldTextInput
            value={title}
            onChangeText={(text) => dispatch(updateDocumentEditor({ title: text }))}
            maxLength={150}
            autoCapitalize="none"
          />
        </FieldWrapper>
      </View>
      <Divider />
      <List.Item
        label={t(`${TEXTS}.parameters.button.title`)}
        desc={t(`${TEXTS}.parameters.button.desc`)}
        onPress={() => navigate('INVOICE_PARAMETERS')}
      />
    </DocumentCard>
  );
}

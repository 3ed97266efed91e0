/*
 * Fills the middle of the page when there is nothing to link, and leads on to making a document.
 * The one type handed in picks both texts and is what the editor is set to, so the offer and the
 * editor can't differ.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { InvoicingTour } from '@/business/home/pictures/InvoicingTour';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import { setDocumentEditor } from '@/business/invoice/documentSlice';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Plus } from '@/ui/icons/Plus';

/** Nothing to link: a document can be made. */
export function DocumentsToLinkNoDocuments({ documentType }: { documentType: EnumDocumentType }) {
  // The type's value is a part of both translation keys, so a type handed in needs a text and a
  // cta under noDocuments.
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();

  function create() {
    // Set before the navigation, which passes no params: the type travels through the store alone.
    dispatch(setDocumentEditor({ type: documentType }));
    navigate('INVOICE_DOCUMENT_MANAGER');
  }
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleUsingHeight(16) }}>
      <InvoicingTour />
      <Typography.Text
        text={t(`screens.linkDocumentToTransaction.noDocuments.${documentType}.text`)}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
      />
      <Buttons.Ternary
        label={t(`screens.linkDocumentToTransaction.noDocuments.${documentType}.cta`)}
        icon={Plus}
        withoutSpacing
        onPress={create}
      />
    </View>
  );
}

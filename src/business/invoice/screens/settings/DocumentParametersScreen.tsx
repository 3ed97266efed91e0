/*
 * Lists the pages on which the settings of documents are changed. Each row has an id, from which
 * its texts are derived, an icon, and a handler that opens its page. The terms have two rows, one
 * for invoices and one for quotes.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { CustomDesign } from '@/ui/icons/CustomDesign';
import { Handshake } from '@/ui/icons/Handshake';
import { LegalDisclaimer } from '@/ui/icons/LegalDisclaimer';
import { VAT } from '@/ui/icons/VAT';
import { ListItem } from '@/ui/list/ListItem';
import { ListItems } from '@/ui/list/ListItems';
import { WhitePage } from '@/ui/pages/WhitePage';

/** What all documents print, by theme. */
export function DocumentParametersScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // The ids are literals thanks to "as const", so they can complete the text keys: 'vat' gives
  // screens.documentsParameters.vat.label and its .desc. A new row therefore needs both texts.
  const rows = [
    {
      id: 'information',
      icon: LegalDisclaimer,
      onPress: () => navigate('INVOICE_PARAMETERS_GENERAL_INFORMATION'),
    },
    { id: 'look', icon: CustomDesign, onPress: () => navigate('INVOICE_PARAMETERS_LOOK') },
    { id: 'vat', icon: VAT, onPress: () => navigate('INVOICE_PARAMETERS_TVA') },
    {
      id: 'invoiceTerms',
      icon: Handshake,
      // The page of the terms takes its type from these parameters, not from the name of the
      // route, so the two must agree.
      onPress: () => navigate('INVOICE_PARAMETERS_INVOICE_TERMS', { type: 'INVOICE' }),
    },
    {
      id: 'estimateTerms',
      icon: Handshake,
      onPress: () => navigate('INVOICE_PARAMETERS_ESTIMATE_TERMS', { type: 'ESTIMATE' }),
    },
  ] as const;
  // Texts are added at each drawing rather than stored in the rows, and each item names the
  // component that draws it.
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <ListItems
        style={{ marginTop: scaleUsingHeight(8) }}
        data={rows.map((row) => ({
          ...row,
          component: ListItem,
          label: t(`screens.documentsParameters.${row.id}.label`),
          desc: t(`screens.documentsParameters.${row.id}.desc`),
        }))}
      />
    </WhitePage>
  );
}

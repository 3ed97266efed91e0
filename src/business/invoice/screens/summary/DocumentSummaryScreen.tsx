/*
 * Shows an issued document from the editor's state: customer and status, totals, lines, and
 * buttons to see or share its PDF. The parts read the fields they need themselves, so no document
 * is passed down. While the document is being converted, has no status or is a draft, a loader
 * replaces them all.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { shareDocumentPdf } from '@/business/invoice/documentActions';
import { selectEditorOrder } from '@/business/invoice/documentSelectors';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { Typography } from '@/design-system/components/typography/Typography';
import { Eye } from '@/ui/icons/Eye';
import { Share } from '@/ui/icons/Share';
import { WhitePage } from '@/ui/pages/WhitePage';
import { StatusPicker } from './StatusPicker';
import { SummaryLines } from './SummaryLines';
import { SummaryTotals } from './SummaryTotals';

/**
 * The customer can be absent, in which case the name is undefined. The title is optional too: the
 * ternary turns an empty one into null, since a bare string mustn't end up directly in a View.
 */
function SummaryHeading() {
  const name = useEditorField('customer')?.name;
  const title = useEditorField('title');
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(12) }}>
      <View style={{ flex: 1 }}>
        <Typography.Text text={name} family="MONTSERRAT_BOLD" weight="H4" />
        {title ? (
          <Typography.Text text={title} family="MUKTA_REGULAR" weight="H5" color={THEME.info[400]} />
        ) : null}
      </View>
      <StatusPicker />
    </View>
  );
}

/**
 * Viewing and sharing take different paths: the viewer gets the address of the PDF that the
 * document already carries, while sharing sends the document's id in an action and spins until
 * that ends. Both fall back to an empty string, which satisfies the types while the field is
 * undefined.
 */
function SummaryButtons() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const documentId = useEditorField('id') ?? '';
  const uri = useEditorField('documentPDF') ?? '';
  // No callbacks here: the button needs just the loading state, and the page stays as it is
  // afterwards.
  const [share, { isLoading }] = useAsync(() => shareDocumentPdf({ documentId }));

  return (
    <View style={{ gap: scaleUsingHeight(12) }}>
      <Buttons.Secondary
        icon={Eye}
        label={t('screens.documentSummary.seeAsPDF')}
        withoutSpacing
        onPress={() => navigate('INVOICE_DOCUMENT_FILE_VIEWER', { source: { uri } })}
      />
      <Buttons.Primary
        icon={Share}
        label={t('screens.documentSummary.share')}
        withoutSpacing
        loading={isLoading}
        onPress={share}
      />
    </View>
  );
}

/** A document that was issued: how far it is, and what it says. */
export function DocumentSummaryScreen() {
  // Read before the early return below, like the order: hooks must run in the same sequence at
  // every drawing.
  const status = useEditorField('status');
  // A quote becomes an invoice, or the editor is about to open on the draft that has taken its place.
  const isLeaving = Boolean(useSelector(selectEditorOrder)) || !status || status === 'DRAFT';
  // The pending order comes from the conversion in the header. Example: a quote with a status
  // other than DRAFT shows its content; once the conversion sets the order, this loader takes over
  // and the parts below unmount. If the request fails, the order is cleared and the same quote
  // shows again.
  if (isLeaving) {
    return (
      <WhitePage headerSize="large" outsideTabNavigation style={{ justifyContent: 'center' }}>
        <PageLoader />
      </WhitePage>
    );
  }
  // The sections stretch to the full width and are spaced by the container's gap, so they need no
  // margins between them.
  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      contentContainerStyle={{
        alignItems: 'stretch',
        gap: scaleUsingHeight(20),
        paddingHorizontal: scaleUsingWidth(16),
        paddingVertical: scaleUsingHeight(16),
      }}
    >
      <SummaryHeading />
      <SummaryTotals />
      <SummaryLines />
      <SummaryButtons />
    </WhitePage>
  );
}

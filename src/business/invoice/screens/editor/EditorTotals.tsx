/*
 * Shows the discount and totals below the lines, with a warning when the VAT setting does not fit
 * the VAT of the document. Without lines it renders nothing, which also unmounts the discount;
 * when a line is added again, its field starts anew from the stored rate.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { DocumentCard } from '@/business/invoice/components/DocumentCard';
import {
  selectDocumentsSettings,
  selectHasLoadedDocumentsSettings,
} from '@/business/invoice/documentSelectors';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Message } from '@/ui/block/Message';
import { Discount } from './Discount';

/** Settings and lines that contradict each other. The defaults that stand in for unknown settings contradict nothing. */
function VatWarning() {
  const { t } = useTranslation();
  const isKnown = useSelector(selectHasLoadedDocumentsSettings);
  const { hasVAT } = useSelector(selectDocumentsSettings);
  const totalVAT = useEditorField('totalVAT');
  // Warns when VAT is on but totals 0, and when it is off but the total is, say, 20. On with 20,
  // or off with 0, agree and show nothing.
  if (!isKnown || hasVAT !== (totalVAT === 0)) return null;
  return (
    <Message
      withIcon
      variant="warning"
      content={t(`screens.addEditDocument.warning.${hasVAT ? 'thinkDeactivateVAT' : 'thinkActivateVAT'}`)}
      style={{ margin: scaleUsingWidth(12) }}
    />
  );
}

/** The discount and the totals, once there is a line. */
export function EditorTotals() {
  // Read before the early return, as hooks have to run in the same order on every render.
  const hasLines = Boolean(useEditorField('items')?.length);
  if (!hasLines) return null;
  return (
    <View style={{ marginTop: scaleUsingHeight(16) }}>
      <DocumentCard>
        <Discount />
        <VatWarning />
      </DocumentCard>
    </View>
  );
}

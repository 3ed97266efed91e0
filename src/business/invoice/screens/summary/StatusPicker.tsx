/*
 * Draws a picker over the status of the document in the editor and dispatches an update for what
 * is chosen. The picker keeps no status of its own: the value shown is read from the store. An
 * INVOICE can be set to PAID where other types get ACCEPTED.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { updateDocumentStatus } from '@/business/invoice/documentActions';
import { selectChosenStatus } from '@/business/invoice/documentSelectors';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Picker } from '@/ui/forms/Picker';
import { DownArrow } from '@/ui/icons/DownArrow';
import { getStatusChoices } from './documentChoices';

/** Moves the document on. Cancelling has a question of its own. */
export function StatusPicker() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const id = useEditorField('id') ?? '';
  const type = useEditorField('type');
  const status = useSelector(selectChosenStatus);
  // A cancelled document has CANCELLED as its one choice, so the picker is disabled and loses its
  // arrow.
  const isCancelled = status === 'CANCELLED';
  return (
    <View style={{ width: scaleUsingWidth(140) }}>
      <Picker
        items={getStatusChoices({ type, status }).map((value) => ({
          value,
          label: t(`document.status.${value}`),
        }))}
        value={status}
        onValueChange={(chosen) => dispatch(updateDocumentStatus({ id, status: chosen }))}
        disabled={isCancelled}
        Icon={isCancelled ? null : DownArrow}
        doneText={t('common.validate')}
        name={t('document.currentStatus')}
      />
    </View>
  );
}

/*
 * Shows a clock and a text that sends the customer to the bank, with no button of its own. The
 * text is passed to `PanelText` in pieces, and the bank's name goes into the last one; a caller
 * that does not know the bank can leave it out.
 */
import { useTranslation } from '@/core/texts/I18n';
import { joinWords } from '@/core/texts/joinWords';
import { Clock } from '@/ui/pictures/Clock';
import { PanelText } from './panels/PanelText';
import { StatusPanel } from './panels/StatusPanel';

/** The bank waits until the customer allows the synchronisation there. */
export function TavixConfirmationNeeded({ providerName }: { providerName?: string }) {
  const { t } = useTranslation();
  return (
    <StatusPanel top={<Clock size={120} />} title={t('screens.tavixConfirmationNeeded.title')}>
      <PanelText
        text={[
          t('screens.tavixConfirmationNeeded.desc.part1'),
          t('screens.tavixConfirmationNeeded.desc.part2'),
          t('screens.tavixConfirmationNeeded.desc.part3'),
          t('screens.tavixConfirmationNeeded.desc.part4'),
          ` ${joinWords(providerName, t('screens.tavixConfirmationNeeded.desc.part5'))}`,
        ]}
      />
    </StatusPanel>
  );
}

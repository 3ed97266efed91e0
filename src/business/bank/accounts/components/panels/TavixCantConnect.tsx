/*
 * Explains that the active account's bank can't be reached, and adds a smaller, paler closing
 * line. It offers no button, since reconnecting is left to other panels.
 */
import { useActiveBank } from '@/business/bank/accounts/hooks/useActiveBank';
import { useTranslation } from '@/core/texts/I18n';
import { joinWords } from '@/core/texts/joinWords';
import { BankBadge } from './BankBadge';
import { PanelText } from './PanelText';
import { StatusPanel } from './StatusPanel';

/** The bank can't be reached. */
export function TavixCantConnect() {
  const { t } = useTranslation();
  // The name may be missing, so the sentence is put together by `joinWords` from two texts with
  // the name between them.
  const { bank } = useActiveBank();
  return (
    <StatusPanel top={<BankBadge />} title={t('screens.tavixCantConnect.title')}>
      <PanelText
        text={joinWords(
          t('screens.tavixCantConnect.desc.part1'),
          bank?.name,
          t('screens.tavixCantConnect.desc.part2'),
        )}
      />
      <PanelText text={t('screens.tavixCantConnect.desc.part3')} isMinor />
    </StatusPanel>
  );
}

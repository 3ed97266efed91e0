/*
 * Tells that the bank accepts no more attempts for now. No button is offered, and the advice to
 * retry later is a minor line.
 */
import { useActiveBank } from '@/business/bank/accounts/hooks/useActiveBank';
import { useTranslation } from '@/core/texts/I18n';
import { joinWords } from '@/core/texts/joinWords';
import { BankBadge } from './BankBadge';
import { PanelText } from './PanelText';
import { StatusPanel } from './StatusPanel';

/** The bank refuses further attempts for a while. */
export function TooManyAttempts() {
  const { t } = useTranslation();
  // A missing bank costs the panel its badge and the name in the sentence, but title and advice
  // remain, so it can be drawn before the bank is known.
  const { bank } = useActiveBank();
  return (
    <StatusPanel top={<BankBadge />} title={t('screens.tavixTooManyAttempts.title')}>
      <PanelText
        text={joinWords(
          t('screens.tavixTooManyAttempts.desc.part1'),
          bank?.name,
          t('screens.tavixTooManyAttempts.desc.part2'),
        )}
      />
      <PanelText text={t('screens.tavixTooManyAttempts.retryLater')} isMinor />
    </StatusPanel>
  );
}

/*
 * Asks the customer to confirm with the bank, in two paragraphs, the second naming it. The button
 * reconnects the active account through `ReconnectPanel`.
 */
import { useActiveBank } from '@/business/bank/accounts/hooks/useActiveBank';
import { useTranslation } from '@/core/texts/I18n';
import { joinWords } from '@/core/texts/joinWords';
import { PanelText } from './PanelText';
import { ReconnectPanel } from './ReconnectPanel';

/** The bank wants the customer to confirm. */
export function TavixChallengeRequired() {
  const { t } = useTranslation();
  // `joinWords` only covers the second text and the name. The third is added with a plain `+`, so
  // a space wanted before it must be part of that text.
  const { bank } = useActiveBank();
  return (
    <ReconnectPanel
      title={t('screens.tavixChallengeRequired.title')}
      buttonLabel={t('screens.tavixChallengeRequired.button')}
    >
      <PanelText text={t('screens.tavixChallengeRequired.desc.part1')} />
      <PanelText
        text={
          joinWords(t('screens.tavixChallengeRequired.desc.part2'), bank?.name) +
          t('screens.tavixChallengeRequired.desc.part3')
        }
      />
    </ReconnectPanel>
  );
}

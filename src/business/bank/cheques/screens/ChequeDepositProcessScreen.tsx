/*
 * Explains in four numbered steps how a cheque is deposited, then leads to the form or to a help
 * article. It reads and saves nothing about the service itself: the form screen works out from the
 * fetched record whether it serves a request or a deposit. Whoever navigates here decides that the
 * customer is ready for this step.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useOpenZendeskArticle } from '@/business/settings/hooks/useOpenZendeskArticle';
import { ZENDESK } from '@/business/settings/ZENDESK';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PageHeading } from '@/ui/pages/PageHeading';
import { PaperPlane } from '@/ui/pictures/PaperPlane';
import { ChequePage } from './ChequePage';
import { NumberedSteps } from './NumberedSteps';

/** How a cheque is deposited. */
export function ChequeDepositProcessScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const openArticle = useOpenZendeskArticle();
  // `marginTop: 'auto'` takes up the free height above the main button, which pushes both buttons
  // to the bottom when the steps leave room.
  return (
    <ChequePage>
      <PaperPlane />
      <PageHeading text={t('cheque.depositRoot.process.title')} />
      <NumberedSteps
        steps={[
          t('cheque.depositRoot.process.desc.step1'),
          t('cheque.depositRoot.process.desc.step2'),
          t('cheque.depositRoot.process.desc.step3'),
          t('cheque.depositRoot.process.desc.step4'),
        ]}
      />
      <Buttons.Primary
        label={t('cheque.depositRoot.process.button')}
        withoutSpacing
        noMargin
        style={{ alignSelf: 'stretch', marginTop: 'auto' }}
        onPress={() => navigate('CHEQUE_TYPEFORM')}
      />
      <Buttons.Ternary
        label={t('common.learnMore')}
        withoutSpacing
        onPress={() => openArticle(ZENDESK.HelpArticles.CHEQUES)}
      />
    </ChequePage>
  );
}

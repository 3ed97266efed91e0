import { useOpenZendeskArticle } from '@/business/settings/hooks/useOpenZendeskArticle';
import { ZENDESK } from '@/business/settings/ZENDESK';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { MessageModal } from '@/ui/modals/MessageModal';
import { MoneyTransfer } from '@/ui/pictures/MoneyTransfer';

export function MandateInformationModal() {
  const { t } = useTranslation();
  const openArticle = useOpenZendeskArticle();
  return (
    <MessageModal
      picture={MoneyTransfer}
      title={t('mandates.information.title')}
      text={t('mandates.information.definition')}
      buttons={[
        {
          label: t('mandates.information.article'),
          staysOpen: true,
          onPress: () => openArticle(ZENDESK.HelpArticles.SEPA),
        },
      ]}
    >
      <Typography.Text
        text={t('mandates.information.howItWorks')}
        family="MUKTA_BOLD"
        weight="H4"
        centered
        style={{ marginTop: 15 }}
      />
    </MessageModal>
  );
}

import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { useOpenZendeskArticle } from '@/business/settings/hooks/useOpenZendeskArticle';
import { ZENDESK } from '@/business/settings/ZENDESK';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { CopyMail } from '@/design-system/components/buttons/CopyMail';
import { Typography } from '@/design-system/components/typography/Typography';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { PageHeading } from '@/ui/pages/PageHeading';
import { Congratulations } from '@/ui/pictures/Congratulations';
import { MailSent } from '@/ui/pictures/MailSent';

/** Only a mandate between businesses has to reach the bank before the first debit. */
const ADVICE = {
  MANDATE_ADD_B2B: { picture: MailSent, texts: 'mandates.b2bMandate', hasAddress: true },
  MANDATE_ADD_CORE: { picture: Congratulations, texts: 'mandates.coreMandate', hasAddress: false },
} as const;

export function MandateAdviceScreen({ route }: { route: { name: keyof typeof ADVICE } }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const openArticle = useOpenZendeskArticle();
  const { picture: Picture, texts, hasAddress } = ADVICE[route.name];
  return (
    <>
      <ModalScrollView
        containerStyle={{ alignItems: 'center', gap: scaleUsingHeight(12), padding: scaleUsingWidth(20) }}
      >
        <Picture />
        <PageHeading text={t(`${texts}.title`)} />
        <Typography.Text
          text={t(`${texts}.description`)}
          family="MUKTA_REGULAR"
          weight="H4"
          color={THEME.info[500]}
          centered
        />
        {hasAddress && (
          <CopyMail mail={t('mandates.mail')} notificationBody={t('mandates.mailNotificationBody')} />
        )}
      </ModalScrollView>
      <View style={{ padding: scaleUsingWidth(20), gap: scaleUsingHeight(12) }}>
        <Buttons.Primary
          label={t('common.understood')}
          withoutSpacing
          noMargin
          onPress={() => navigate('MANDATES')}
        />
        <Buttons.Ternary
          label={t('mandates.more')}
          withoutSpacing
          onPress={() => openArticle(ZENDESK.HelpArticles.SEPA)}
        />
      </View>
    </>
  );
}

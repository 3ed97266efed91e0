/*
 * Shows a coloured box with a title, a paragraph and a link, all worded by the translations.
 * Touching the link hands the `DSP2` help article to the hook that opens Zendesk articles. The box
 * takes no props and keeps no state, so it looks the same wherever it stands, and it stretches to
 * the width of its parent.
 */
import { View } from 'react-native';
import { useOpenZendeskArticle } from '@/business/settings/hooks/useOpenZendeskArticle';
import { ZENDESK } from '@/business/settings/ZENDESK';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

/** Why the law wants a main phone. */
export function SCAExplanations() {
  const { t } = useTranslation();
  const openArticle = useOpenZendeskArticle();
  return (
    <View
      style={{
        alignSelf: 'stretch',
        gap: scaleUsingWidth(4),
        padding: scaleUsingWidth(16),
        borderRadius: 8,
        backgroundColor: THEME.info[100],
      }}
    >
      <Typography.Text text={t('sca.scaExplanations.title')} family="MUKTA_BOLD" weight="H5" />
      <Typography.Text text={t('sca.scaExplanations.desc')} family="MUKTA_REGULAR" weight="H5" />
      <Typography.Text
        text={t('sca.scaExplanations.moreInfo')}
        role="link"
        family="MUKTA_BOLD"
        weight="H5"
        color={THEME.primary.default}
        onPress={() => openArticle(ZENDESK.HelpArticles.DSP2)}
        style={{ alignSelf: 'flex-start' }}
      />
    </View>
  );
}

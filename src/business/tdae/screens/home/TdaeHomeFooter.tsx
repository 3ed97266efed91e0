/*
 * Shows a coloured box with two lines of text and a link that opens the help section on this
 * service. It takes no props and depends on no record, so it reads the same for every period.
 */
import { View } from 'react-native';
import { useOpenZendeskSection } from '@/business/settings/hooks/useOpenZendeskSection';
import { ZENDESK } from '@/business/settings/ZENDESK';
import { makeLink } from '@/business/tdae/urssafLink';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { Typography } from '@/design-system/components/typography/Typography';

/** The agency knows nothing of our status, nor we of a declaration made on its site. */
export function TdaeHomeFooter() {
  const { t } = useTranslation();
  const openSection = useOpenZendeskSection();
  // The link is an entry made by makeLink for MixedText's array, and its callback wraps
  // openSection so that the section opens on a press and not while rendering. The gap and the
  // radius are fixed numbers, unlike the scaled padding.
  return (
    <View
      style={{ gap: 8, padding: scaleUsingWidth(16), borderRadius: 16, backgroundColor: THEME.primary[90] }}
    >
      <Typography.Text
        text={t('screens.services.urssaf.home.footer.text1')}
        family="MUKTA_BOLD"
        weight="H5"
      />
      <Typography.Text
        text={t('screens.services.urssaf.home.footer.text2')}
        family="MUKTA_REGULAR"
        weight="H5"
      />
      <MixedText
        weight="H5"
        textArray={[
          makeLink(t('screens.services.urssaf.home.footer.cta'), () =>
            openSection(ZENDESK.HelpSections.TDAE_URSSAF),
          ),
        ]}
      />
    </View>
  );
}

/*
 * Draws a tinted box with a heading, some advice and the e-mail address of support. The caller
 * passes the first two already translated, as they differ with the kind of request; the address is
 * the same for each, and is looked up here.
 */
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

/** What to do about a request of somebody else's. */
export function FraudulentOperation({ title, desc }: { title: string; desc: string }) {
  const { t } = useTranslation();
  return (
    <View
      style={{
        alignSelf: 'stretch',
        padding: scaleUsingWidth(16),
        borderRadius: 8,
        backgroundColor: THEME.info[100],
      }}
    >
      <Typography.Text text={title} family="MUKTA_BOLD" weight="H4" />
      <Typography.Text text={desc} family="MUKTA_REGULAR" weight="H5" color={THEME.info[400]} />
      <Typography.Text text={t('screens.helpAndAssistance.email')} family="MUKTA_BOLD" weight="H5" />
    </View>
  );
}

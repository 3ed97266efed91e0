/*
 * Fills the invoice page when there is nothing to list, with a picture, a short explanation and a
 * way back. InvoicesHistoryScreen hands it to Loaded for the empty case. It takes no props and
 * goes back through a shared helper instead of the navigation hook.
 */
import { View } from 'react-native';
import { InvoiceLong } from '@/business/settings/pictures/InvoiceLong';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { IllustrationContainer } from '@/ui/containers/IllustrationContainer';

export function NoInvoices() {
  const { t } = useTranslation();
  // Grows with the page's content container, which has flexGrow as well; without that height there
  // would be nothing to centre in.
  return (
    <View style={{ flexGrow: 1, justifyContent: 'center', gap: scaleUsingHeight(16) }}>
      <IllustrationContainer source={InvoiceLong} />
      <Typography.Text
        text={t('screens.invoicesHistory.noInvoices.title')}
        role="heading"
        family="MUKTA_BOLD"
        weight="H3"
        centered
      />
      <Typography.Text
        text={t('screens.invoicesHistory.noInvoices.content')}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[500]}
        centered
      />
      <Buttons.Secondary label={t('common.goBack')} onPress={goBackWithRef} />
    </View>
  );
}

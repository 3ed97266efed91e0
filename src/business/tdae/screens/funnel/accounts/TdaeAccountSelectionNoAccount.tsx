/*
 * Fills the first page of the funnel when the customer has no account, with a picture, an
 * explanation and a button to the modal about linking one. TdaeAccountsSelection shows it in place
 * of the switches and disables its own button at the same time, so this button is the way forward.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { TransferLook } from '@/business/tdae/pictures/TransferLook';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { IllustrationContainer } from '@/ui/containers/IllustrationContainer';

const GROUP = 'screens.services.urssaf.declaration.accountsSelection.noAccount';

/** Without an account there is nothing to look for turnover in. */
export function TdaeAccountSelectionNoAccount() {
  const { t } = useTranslation();
  // No callback is needed for the return: the first account to arrive changes the visit in
  // TdaeDeclarationFunnel, which then mounts its pages anew.
  const { navigate } = useNavigation<Navigation>();
  return (
    <View style={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(16) }}>
      <IllustrationContainer source={TransferLook} color={THEME.primary[100]} />
      <Typography.Text
        text={t(`${GROUP}.title`)}
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H4"
        centered
        style={{ lineHeight: scaleUsingWidth(24) }}
      />
      <Typography.Text text={t(`${GROUP}.content`)} family="MUKTA_REGULAR" weight="H4" centered />
      <Buttons.Primary
        label={t(`${GROUP}.linkAccount`)}
        withoutSpacing
        onPress={() => navigate('MODAL_PRODUCT_TOUR_ACCOUNTING')}
      />
    </View>
  );
}

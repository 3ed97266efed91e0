/*
 * Offers the customer a way to contact support from a transaction.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';

/**
 * TransactionDetails mounts this for internal accounts alone. The component makes no such check
 * itself, so another caller has to.
 */
export function TransactionInformationSupport() {
  const { t } = useTranslation();
  // The route is opened without parameters, so the modal isn't told which transaction it was
  // opened from.
  const { navigate } = useNavigation<Navigation>();
  return (
    <View style={{ alignItems: 'center', gap: scaleUsingHeight(4), paddingVertical: scaleUsingHeight(16) }}>
      <Typography.Text
        text={t('screens.bankTransaction.transactionInformation.problem')}
        family="MUKTA_BOLD"
        weight="H4"
        centered
      />
      <Buttons.Ternary
        label={t('common.contactSupport')}
        withoutSpacing
        onPress={() => navigate('MODAL_CONTACT_SUPPORT')}
      />
    </View>
  );
}

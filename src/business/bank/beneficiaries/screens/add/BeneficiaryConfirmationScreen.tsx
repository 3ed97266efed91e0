import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { useLeadBackToBeneficiaries } from '@/business/bank/beneficiaries/hooks/useLeadBackToBeneficiaries';
import { selectReceiver } from '@/business/bank/transfers/transfersSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Payee } from '@/ui/pictures/Payee';

/** Step of the funnel: the new beneficiary was approved on the main phone. */
export function BeneficiaryConfirmationScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const receiver = useSelector(selectReceiver);
  useLeadBackToBeneficiaries(true);

  const goOn = () =>
    navigation.reset({
      index: 1,
      routes: [{ name: 'CREATE_TRANSFER_BENEFICIARY' }, { name: 'CREATE_TRANSFER_AMOUNT' }],
    });
  return (
    <View style={{ flex: 1, padding: scaleUsingWidth(16) }}>
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          gap: scaleUsingHeight(16),
        }}
      >
        <Payee outcome="success" />
        <Typography.Text
          text={t('sca.addBeneficiarySuccess.title')}
          role="heading"
          family="MUKTA_BOLD"
          weight="H3"
          centered
        />
        <Typography.MixedText
          weight="H4"
          textFamily="MUKTA_REGULAR"
          style={{ textAlign: 'center' }}
          textArray={[
            { key: 'name', text: receiver?.nameAccount ?? '', textFamily: 'MUKTA_BOLD' },
            { key: 'added', text: t('sca.addBeneficiarySuccess.desc') },
          ]}
        />
      </ScrollView>
      <Buttons.Primary label={t('common.next')} withoutSpacing noMargin onPress={goOn} />
    </View>
  );
}

/*
 * Shows a new beneficiary and the bank behind the IBAN before anything is saved. The data comes
 * from the route's parameters and not from the store, so the card shows exactly what the form
 * handed over. The button passes no parameters on: the validation step reads the receiver from the
 * store, where the form's screen has put it.
 */
import { ScrollView, View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { BeneficiaryCard } from '@/business/bank/beneficiaries/components/BeneficiaryCard';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';

/** Step of the funnel: the new beneficiary, with what the bank knows of the IBAN. */
export function AddBeneficiaryVerificationScreen({
  navigation,
  route,
}: ScreenProps<'CREATE_TRANSFER_ADD_BENEFICIARY_VERIFICATION'>) {
  const { t } = useTranslation();
  const { nameAccount, iban, ibanValidation } = route.params;
  // These fields belong to the bank, not to the beneficiary; zip, city and country are joined into
  // one `place` list for the card.
  const { bic, bank, address, zip, city, country } = ibanValidation;
  return (
    <View style={{ flex: 1 }}>
      <ScrollView contentContainerStyle={{ paddingTop: scaleUsingHeight(16) }}>
        <BeneficiaryCard
          texts="addBeneficiary"
          nameAccount={nameAccount}
          iban={iban}
          bic={bic}
          bank={{ name: bank, address, place: [zip, city, country] }}
        />
      </ScrollView>
      <View style={{ padding: scaleUsingWidth(16) }}>
        <Buttons.Primary
          label={t('screens.addBeneficiary.button')}
          withoutSpacing
          noMargin
          onPress={() => navigation.navigate('CREATE_TRANSFER_VALIDATE_BENEFICIARY')}
        />
      </View>
    </View>
  );
}

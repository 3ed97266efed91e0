/*
 * Shows the saved receiver with its IBAN and bank, and leads on from there: the secondary button
 * opens the renaming modal, the primary one starts a transfer at its amount step. The beneficiary
 * doesn't come with the route but from useSavedReceiver, so a receiver has to be saved before this
 * screen is opened. For the same reason the transfer is started without naming a beneficiary.
 */
import { ScrollView, View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { BeneficiaryCard } from '@/business/bank/beneficiaries/components/BeneficiaryCard';
import { useSavedReceiver } from '@/business/bank/beneficiaries/hooks/useSavedReceiver';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { WhitePage } from '@/ui/pages/WhitePage';

/** One beneficiary of the book, to be changed or paid. */
export function BeneficiaryDetailsScreen({ navigation }: ScreenProps<'BENEFICIARY_DETAILS'>) {
  const { t } = useTranslation();
  const beneficiary = useSavedReceiver();
  // The spread turns a missing receiver into an empty object; destructuring undefined itself would
  // throw. Each field is then undefined, the card gets no bank, and the rename route gets an empty
  // name.
  const { nameAccount, iban, bic, bankName, bankAddress, bankZipCode, bankCity, bankCountry } = {
    ...beneficiary,
  };

  return (
    <WhitePage noPaddingTop outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <ScrollView contentContainerStyle={{ paddingTop: scaleUsingHeight(16) }}>
        <BeneficiaryCard
          texts="beneficiaryDetails"
          nameAccount={nameAccount}
          iban={iban}
          bic={bic}
          bank={
            bankName
              ? { name: bankName, address: bankAddress, place: [bankZipCode, bankCity, bankCountry] }
              : undefined
          }
        />
      </ScrollView>
      <View style={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}>
        <Buttons.Secondary
          label={t('screens.beneficiaryDetails.secondaryButton')}
          withoutSpacing
          onPress={() => navigation.navigate('MODAL_UPDATE_BENEFICIARY', { nameAccount: nameAccount ?? '' })}
        />
        <Buttons.Primary
          label={t('screens.beneficiaryDetails.button')}
          withoutSpacing
          noMargin
          onPress={() => navigation.navigate('MODAL_TRANSFER_CREATE', { screen: 'CREATE_TRANSFER_AMOUNT' })}
        />
      </View>
    </WhitePage>
  );
}

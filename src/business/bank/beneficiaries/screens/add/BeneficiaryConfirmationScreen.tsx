/*
 * Tells the customer that the beneficiary was added, naming the receiver held in the store, and
 * leads on to the amount. Without a receiver the name is left empty and the rest of the text still
 * shows.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { useLeadBackToBeneficiaries } from '@/business/bank/beneficiaries/hooks/useLeadBackToBeneficiaries';
import { selectReceiver } from '@/business/bank/transfers/transfersSelectors';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { PicturePage } from '@/ui/pages/PicturePage';
import { Payee } from '@/ui/pictures/Payee';

/** Step of the funnel: the new beneficiary was approved on the main phone. */
export function BeneficiaryConfirmationScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const receiver = useSelector(selectReceiver);
  // Passed as `true` from the first render, since the beneficiary exists by the time this step
  // opens.
  useLeadBackToBeneficiaries(true);

  // Replaces the history instead of adding to it. Index 1 shows the second route, the amount, and
  // index 0 lies beneath it, so going back from the amount reaches the list and none of the steps
  // that added the beneficiary.
  const goOn = () =>
    navigation.reset({
      index: 1,
      routes: [{ name: 'CREATE_TRANSFER_BENEFICIARY' }, { name: 'CREATE_TRANSFER_AMOUNT' }],
    });
  return (
    <PicturePage
      picture={<Payee outcome="success" />}
      title={t('sca.addBeneficiarySuccess.title')}
      text={
        <Typography.MixedText
          weight="H4"
          textFamily="MUKTA_REGULAR"
          style={{ textAlign: 'center' }}
          textArray={[
            { key: 'name', text: receiver?.nameAccount ?? '', textFamily: 'MUKTA_BOLD' },
            { key: 'added', text: t('sca.addBeneficiarySuccess.added') },
          ]}
        />
      }
    >
      <Buttons.Primary label={t('common.next')} withoutSpacing noMargin onPress={goOn} />
    </PicturePage>
  );
}

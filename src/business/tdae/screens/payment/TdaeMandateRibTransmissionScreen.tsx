/*
 * Names the account whose IBAN is about to be sent, and sends it when the customer presses the
 * button. The mandate that comes back is what the recap needs, so the way on leads through the
 * callback of the request and not through the press itself. A second button opens the help section
 * on the subject and leaves the step as it is.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useOpenZendeskSection } from '@/business/settings/hooks/useOpenZendeskSection';
import { ZENDESK } from '@/business/settings/ZENDESK';
import { usePostTdaeIban } from '@/business/tdae/hooks/usePostTdaeIban';
import { useTdaeAccountName } from '@/business/tdae/hooks/useTdaeAccountName';
import { formatIBAN } from '@/core/format/formatIBAN';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { Typography } from '@/design-system/components/typography/Typography';
import { Identity } from '@/ui/pictures/Identity';
import { PaymentStep } from './PaymentStep';

const GROUP = 'screens.services.urssaf.tdaeMandateRibTransmission';

/** Hands the IBAN of an account over to the agency, which makes a direct debit mandate of it. */
export function TdaeMandateRibTransmissionScreen({
  navigation,
  route: {
    params: { sortKey, account },
  },
}: ScreenProps<'TDAE_DECLARATION_FUNNEL_ADD_RIB'>) {
  const { t } = useTranslation();
  // The name is looked up by the account's id, while the IBAN below comes from the account in the
  // params.
  const bankName = useTdaeAccountName(account.id);
  const openSection = useOpenZendeskSection();
  // The callback gets the mandate made of the IBAN, and joins it to the sort key that this step
  // has merely carried along. While the request runs, `isLoading` shows on the button.
  const [handOver, { isLoading }] = usePostTdaeIban((mandate) =>
    navigation.navigate('TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED', { sortKey, mandate }),
  );

  // The sentence is put together from three translated parts, so that the one with the bank and
  // the IBAN can be bold.
  return (
    <PaymentStep
      picture={Identity}
      title={t(`${GROUP}.title`)}
      buttons={
        <>
          <Buttons.Primary
            label={t(`${GROUP}.conveyRIB`)}
            withoutSpacing
            noMargin
            loading={isLoading}
            onPress={() => handOver(account)}
          />
          <Buttons.Secondary
            label={t(`${GROUP}.learnMore`)}
            withoutSpacing
            onPress={() => openSection(ZENDESK.HelpSections.TDAE_URSSAF)}
          />
        </>
      }
    >
      <MixedText
        weight="H4"
        textFamily="MUKTA_REGULAR"
        style={{ textAlign: 'center' }}
        textArray={[
          { key: '1', text: t(`${GROUP}.mainContent1`) },
          {
            key: '2',
            text: t(`${GROUP}.mainContent2`, { bankName, iban: formatIBAN(account.iban) }),
            textFamily: 'MUKTA_BOLD',
          },
          { key: '3', text: t(`${GROUP}.mainContent3`) },
        ]}
      />
      <Typography.Text text={t(`${GROUP}.secondaryContent`)} family="MUKTA_BOLD" weight="H4" centered />
    </PaymentStep>
  );
}

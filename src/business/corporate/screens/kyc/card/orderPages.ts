import { t } from '@/core/texts/I18n';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import type { StepRoute } from '@/ui/steps/useStepNavigatorDeprecated';
import { KYCCardAddressScreen } from './KYCCardAddressScreen';
import { KYCCardCodeConfirmScreen } from './KYCCardCodeConfirmScreen';
import { KYCCardCodeScreen } from './KYCCardCodeScreen';

type OrderPages = {
  /** How far the funnel has come with each of the four pages. */
  steps: [number, number, number, number];
  /** The last page, which gives the order. */
  recap: (props: StepPageProps) => React.ReactNode;
};

/** What is asked for each card: its address, its PIN, and a last look at both. */
export const getOrderPages = ({ steps, recap }: OrderPages): StepRoute[] =>
  [
    {
      route: 'KYC_CARD_ADDRESS',
      title: t('screens.kyc.card.address.header.title'),
      component: KYCCardAddressScreen,
    },
    { route: 'KYC_CARD_CODE', title: t('screens.kyc.card.code.header.title'), component: KYCCardCodeScreen },
    {
      route: 'KYC_CARD_CONFIRM',
      title: t('screens.kyc.card.confirm.header.title'),
      component: KYCCardCodeConfirmScreen,
    },
    { route: 'KYC_CARD_VALID_OFFER', title: t('screens.kyc.card.validOffer.header.title'), component: recap },
  ].map((page, index) => ({ ...page, step: steps[index], withTitle: true, withProgressBar: true }));

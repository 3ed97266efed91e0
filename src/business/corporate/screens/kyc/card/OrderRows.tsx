/*
 * Lists the offer, the PIN and the delivery address of an order, the last two with a button that
 * leads to the page where they are entered. The address comes from the store, while the PIN is
 * shown as a row of stars of its fixed length and is not read at all. The offer's name is handed
 * in by the caller, and its row is hidden without one.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectDeliveryAddress } from '@/business/corporate/corporateSelectors';
import { useIsHeld } from '@/core/navigation/pageHold';
import { useTranslation } from '@/core/texts/I18n';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { ListCard } from '@/ui/list/ListCard';
import { PIN_LENGTH } from './cardPin';
import { formatDeliveryAddress } from './deliveryAddress';

type OrderRowsProps = {
  /** Stands first, when it is known. */
  offerName?: string;
};

/** What the user has chosen for the card, with the ways back to each choice. */
export function OrderRows({ offerName }: OrderRowsProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const address = useSelector(selectDeliveryAddress);
  const variant = EnumListItemVariant.bigSubtitle;
  // Spread into the rows for the PIN and the address. The hook inside is thus called once per
  // render, whatever the rows are. The offer's row takes `variant` alone and so has no button.
  const changeable = {
    variant,
    // Nothing of an order changes while it runs.
    disabled: useIsHeld(),
    textButton: t('screens.kyc.card.validOffer.buttonModify'),
  };
  return (
    <ListCard
      style={{ alignSelf: 'stretch', marginHorizontal: 0 }}
      rows={[
        {
          id: 'offer',
          hidden: !offerName,
          label: t('screens.kyc.card.validOffer.hasOffer'),
          desc: offerName,
          variant,
          arrow: false,
        },
        {
          id: 'mdp',
          label: t('screens.kyc.card.validOffer.pin'),
          desc: '*'.repeat(PIN_LENGTH),
          ...changeable,
          // Leads to the first entry of the PIN, which stands before `KYC_CARD_CONFIRM` in the
          // list of `getOrderPages`.
          onPressTernaryButton: () => navigate('KYC_CARD_CODE'),
        },
        {
          id: 'adress',
          label: t('screens.kyc.card.validOffer.deliveryAddress'),
          desc: address ? formatDeliveryAddress(address) : '',
          ...changeable,
          onPressTernaryButton: () => navigate('KYC_CARD_ADDRESS'),
        },
      ]}
    />
  );
}

/*
 * Lists the lock, the way to the ceilings and four switches for what the card may be used for.
 * What the toggles show comes from the props, which follow the store, and a press dispatches an
 * action instead of changing local state. The switches need the card's limits: while these are
 * absent and the cards aren't ready, a skeleton or an error takes their place, and the first two
 * rows stay.
 */
import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { updateCardLimits, updateCardStatus } from '@/business/bank/cards/cardsActions';
import { enumCardStatusCode, TEMPLATE_DICTS, TEMPLATES } from '@/business/bank/cards/cardsConstants';
import { isCardsReady } from '@/business/bank/cards/cardsSelectors';
import { useFetchCards } from '@/business/bank/cards/hooks/useFetchCards';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { GenericError } from '@/ui/block/GenericError';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { type CardRow, ListCard } from '@/ui/list/ListCard';
import { ListItemToggle } from '@/ui/list/ListItemToggle';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import type { CardSituation } from './useCardSituation';

const LIMITS = TEMPLATE_DICTS[TEMPLATES.DEFAULT];
/**
 * The id is also part of the translation keys, so a new switch needs a label and a desc under its
 * id in "screens.cardSettings.links". The resourceId finds the limit on the card. The skeleton
 * takes its number of rows from this list.
 */
const SWITCHES = [
  { id: 'foreignPayment', resourceId: LIMITS.international },
  { id: 'onlinePayment', resourceId: LIMITS.online },
  { id: 'contactlessPayments', resourceId: LIMITS.contactLess },
  { id: 'withdrawal', resourceId: LIMITS.atm },
] as const;

/** The lock, the ceilings, and what the card may be used for. */
export function CardSettingsList({ card, isLocked, areSettingsDisabled, isLockDisabled }: CardSituation) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const fetchCards = useFetchCards();
  const cardsReady = useSelector(isCardsReady);
  const limits = card?.limits ?? [];

  const rows: CardRow[] = [
    {
      id: 'lock',
      component: ListItemToggle,
      label: t('screens.cardSettings.links.lock.label'),
      desc: t('screens.cardSettings.links.lock.desc'),
      variant: EnumListItemVariant.alert,
      checked: isLocked,
      disabled: isLockDisabled,
      // isLocked is also true when the account forbids card payments, and setting the card to
      // active wouldn't lift that. The row is disabled in that case, so an unlock from here
      // concerns the card's own status.
      onPress: () =>
        dispatch(
          updateCardStatus({
            id: card?.id ?? '',
            status: isLocked ? enumCardStatusCode.ACTIVE : enumCardStatusCode.BLOCKED,
          }),
        ),
    },
    {
      id: 'ceilings',
      label: t('screens.cardSettings.links.ceilings.label'),
      desc: t('screens.cardSettings.links.ceilings.desc'),
      disabled: areSettingsDisabled,
      onPress: () => navigate('APP_CARD_CEILINGS'),
      // Brings its text in line with those of the switches.
      style: { marginLeft: 20 - scaleUsingWidth(22) },
    },
  ];
  const switches = SWITCHES.map(({ id, resourceId }) => {
    // Undefined when the card has no such limit. The switch then reads "off" and a press on it
    // does nothing.
    const limit = limits.find((each) => each.resourceId === resourceId);
    return {
      id,
      component: ListItemToggle,
      label: t(`screens.cardSettings.links.${id}.label`),
      desc: t(`screens.cardSettings.links.${id}.desc`),
      checked: Boolean(limit?.parametersRule.value),
      disabled: areSettingsDisabled,
      onPress() {
        if (!card || !limit) return;
        // For these resources the value is an on/off one, unlike the amounts of the ceilings: true
        // is sent as false, and the reverse. The copies leave the limit in the store as it is.
        const parametersRule = { ...limit.parametersRule, value: !limit.parametersRule.value };
        dispatch(updateCardLimits({ accountId: card.accountId, limits: [{ ...limit, parametersRule }] }));
      },
    };
  });
  // All four would read "off" while the card pays online and abroad.
  const areSwitchesMissing = cardsReady !== EnumReadyStatus.READY && limits.length === 0;

  // Limits already known keep their switches during a reload or after a failed one. Without
  // limits, loading shows the skeleton, and another status short of ready shows the error, whose
  // button fetches the cards again. Once the cards are ready the switches appear even if the list
  // of limits is empty.
  return (
    <>
      <ListCard
        rows={areSwitchesMissing ? rows : [...rows, ...switches]}
        style={{ alignSelf: 'stretch', marginHorizontal: 0 }}
      />
      {areSwitchesMissing &&
        (cardsReady === EnumReadyStatus.LOADING ? (
          <Skeleton.List withoutTitle containerStyle={{ alignSelf: 'stretch' }}>
            <Skeleton.ListItem number={SWITCHES.length} withDesc />
          </Skeleton.List>
        ) : (
          <GenericError onRefreshPress={fetchCards} />
        ))}
    </>
  );
}

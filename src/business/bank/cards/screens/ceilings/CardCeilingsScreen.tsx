/*
 * Shows the ceilings page of the current card. The card comes from the store and passes through
 * Loaded, which hands it to CeilingGauges. The key on the gauges mounts them anew when the current
 * card changes, so their loads start again with the ids of the new card.
 */
import { useSelector } from 'react-redux';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { accountsStatus, isCardsReady, selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import { useFetchCards } from '@/business/bank/cards/hooks/useFetchCards';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Loaded } from '@/ui/containers/Loaded';
import { WhitePage } from '@/ui/pages/WhitePage';
import { CeilingGauges } from './CeilingGauges';

/** What the card has spent of its ceilings. */
export function CardCeilingsScreen() {
  const card = useSelector(selectCurrentCard);
  // A notification opens this screen before the loads that follow the sign-in have brought a card.
  const areCardsComing = [useSelector(accountsStatus), useSelector(isCardsReady)].includes(
    EnumReadyStatus.LOADING,
  );
  const fetchCards = useFetchCards();

  // The error is fixed at null, so after a failed load Loaded learns only that there is no card
  // and that nothing is loading. Its reload fetches the cards again.
  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      backgroundColor={THEME.info[90]}
      contentContainerStyle={{
        flexGrow: 1,
        alignItems: 'stretch',
        padding: scaleUsingWidth(16),
        gap: scaleUsingHeight(12),
      }}
    >
      <Loaded data={card} error={null} isLoading={areCardsComing} reload={fetchCards}>
        {(current) => <CeilingGauges key={current.id} card={current} />}
      </Loaded>
    </WhitePage>
  );
}

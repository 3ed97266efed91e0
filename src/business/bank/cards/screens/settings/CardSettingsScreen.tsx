/*
 * Puts the settings page of the card together. useCardSituation gathers the facts once, and the
 * heading, the actions and the list get the same ones as props, so they can't disagree within a
 * render. Before that, getContent deals with the cases where there is no card to show yet, and
 * with a new card on its way.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { isCardsReady } from '@/business/bank/cards/cardsSelectors';
import { useFetchCards } from '@/business/bank/cards/hooks/useFetchCards';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { GenericError } from '@/ui/block/GenericError';
import { WhitePage } from '@/ui/pages/WhitePage';
import { Bone } from '@/ui/skeleton/Bone';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import { CardActions } from './CardActions';
import { CardHeading } from './CardHeading';
import { CardSettingsList } from './CardSettingsList';
import { PreorderedCard } from './PreorderedCard';
import { useCardSituation } from './useCardSituation';

/** What the customer's card is allowed to do, and all that can be done with it. */
export function CardSettingsScreen() {
  const cardsReady = useSelector(isCardsReady);
  const situation = useCardSituation();
  const fetchCards = useFetchCards();

  const getContent = () => {
    // A known card can be blocked while its ceilings load.
    if (cardsReady === EnumReadyStatus.LOADING && !situation.card) {
      return (
        <>
          <Bone width={scaleUsingWidth(180)} height={scaleUsingWidth(113)} />
          <View style={{ alignSelf: 'stretch', marginTop: scaleUsingHeight(24) }}>
            <Skeleton.List withoutTitle>
              <Skeleton.ListItem number={5} withDesc />
            </Skeleton.List>
          </View>
        </>
      );
    }
    // Nothing is known of the card: it may well work.
    if (cardsReady === EnumReadyStatus.ERROR && !situation.card) {
      // Growing to the full height is what centres the error; it works because the page's content
      // container grows as well.
      return (
        <View style={{ flexGrow: 1, justifyContent: 'center' }}>
          <GenericError onRefreshPress={fetchCards} />
        </View>
      );
    }
    // Has to come before the general case: a preordered card is also a cancelled one, and
    // CardActions would offer to order a new card again.
    if (situation.isPreordered) return <PreorderedCard />;
    // Also reached without a card, once the status is neither loading nor error; the parts below
    // accept that. A cancelled card has no settings left, only its heading and actions.
    return (
      <>
        <CardHeading {...situation} />
        <CardActions {...situation} />
        {!situation.isCancelled && <CardSettingsList {...situation} />}
      </>
    );
  };

  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      backgroundColor={THEME.info[90]}
      contentContainerStyle={{
        flexGrow: 1,
        paddingHorizontal: scaleUsingWidth(16),
        paddingBottom: scaleUsingHeight(24),
        gap: scaleUsingHeight(16),
      }}
    >
      {getContent()}
    </WhitePage>
  );
}

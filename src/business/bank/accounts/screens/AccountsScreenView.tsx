/*
 * Draws the page of the accounts in one of two forms, chosen by a status from the store:
 * placeholders while it is loading, the `Slider` otherwise. The component keeps no state of its
 * own, so a change of that status alone swaps the two.
 */
import { useSelector } from 'react-redux';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { Slider } from '@/business/bank/accounts/components/slider/Slider';
import { accountsStatus } from '@/business/bank/cards/cardsSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { TAB_SCREEN_BACKGROUND_COLOR } from '@/ui/headers/NavBarSmall';
import { WhitePage } from '@/ui/pages/WhitePage';
import { Skeleton } from '@/ui/skeleton/Skeleton';

/** All accounts of the customer. Before their data has come, the places where it will stand. */
export function AccountsScreenView() {
  // Only `LOADING` brings the placeholders; any other status mounts the `Slider`, which then has
  // to cope with it.
  const isLoading = useSelector(accountsStatus) === EnumReadyStatus.LOADING;
  return (
    <WhitePage backgroundColor={TAB_SCREEN_BACKGROUND_COLOR} style={isLoading && { alignItems: 'stretch' }}>
      {isLoading ? (
        <>
          <Skeleton.Balance withDate style={{ alignItems: 'center', marginTop: scaleUsingHeight(38) }} />
          <Skeleton.List
            number={2}
            containerStyle={{
              marginTop: scaleUsingHeight(45),
              paddingHorizontal: scaleUsingWidth(16),
            }}
          >
            <Skeleton.Transaction number={2} />
          </Skeleton.List>
        </>
      ) : (
        <Slider />
      )}
    </WhitePage>
  );
}

import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { selectHasInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import {
  selectCorporate,
  selectCorporateActiveSubscription,
  selectCorporateOffer,
} from '@/business/corporate/corporateSelectors';
import { putBackOffer } from '@/business/corporate/corporateSlice';
import { getPosition } from '@/core/navigation/screenPosition';

type State = Parameters<typeof selectCorporate>[0] & Parameters<typeof selectHasInternalAccount>[0];

/**
 * An offer that was chosen in this step but not ordered is forgotten with it: the user holds the one from before, and
 * may choose another next time.
 */
export function useForgetChosenOffer(): void {
  const { getState, dispatch } = useStore<State>();
  const { key } = useRoute();
  const [{ companyId, offer }] = useState(() => ({
    companyId: selectCorporate(getState())?.id,
    offer: selectCorporateOffer(getState()),
  }));

  const forget = useCallback(() => {
    const state = getState();
    const chosenId = selectCorporateOffer(state)?.id;
    const isOrdered =
      selectHasInternalAccount(state) || selectCorporateActiveSubscription(state)?.offerId === chosenId;
    // After a sign-out the next user would hold it.
    const isSameCompany = companyId && companyId === selectCorporate(state)?.id;
    if (offer?.id !== chosenId && isSameCompany && !isOrdered) dispatch(putBackOffer(offer));
  }, [companyId, offer, getState, dispatch]);

  useFocusEffect(
    useCallback(
      () => () => {
        if (getPosition(key) === 'closed') forget();
      },
      [key, forget],
    ),
  );
}

import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { fetchCards } from '@/business/bank/cards/cardsActions';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { isCardsReady, selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import { useLoad } from '@/core/sagas/useLoad';
import { Loaded } from '@/ui/containers/Loaded';
import { CardActivationForm } from './CardActivationForm';

type State = Parameters<typeof selectCurrentCard>[0];

/**
 * A new card comes while the cancelled one is still the store's current card: then the cards are loaded first, or the
 * right digits would be called wrong.
 */
export function CardActivationScreen() {
  const { getState } = useStore<State>();
  const accountId = useSelector(selectInternalAccount)?.id ?? '';
  const [isKnown] = useState(
    () => selectCurrentCard(getState())?.statusCode === enumCardStatusCode.PREACTIVED,
  );
  const loading = useLoad(() => fetchCards({ accountId }), { isNeeded: !isKnown && !!accountId });
  const hasFailed = useSelector(isCardsReady) === EnumReadyStatus.ERROR;

  return (
    <Loaded {...loading} data={isKnown || !(loading.isLoading || hasFailed) || null}>
      {() => <CardActivationForm />}
    </Loaded>
  );
}

import { useState } from 'react';
import { useSelector } from 'react-redux';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { fetchCards } from '@/business/bank/cards/cardsActions';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { isCardsReady, selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import { useLoad } from '@/core/sagas/useLoad';
import { Loaded } from '@/ui/containers/Loaded';
import { CardActivationForm } from './CardActivationForm';

/**
 * A new card comes while the cancelled one is still the store's current card: then the cards are loaded first, or the
 * right digits would be called wrong.
 */
export function CardActivationScreen() {
  const accountId = useSelector(selectInternalAccount)?.id ?? '';
  const hasFailed = useSelector(isCardsReady) === EnumReadyStatus.ERROR;
  const isNew = useSelector(selectCurrentCard)?.statusCode === enumCardStatusCode.PREACTIVED;
  // For good: the card stops being new on this very screen.
  const [isKnown, setIsKnown] = useState(isNew);
  if (isNew && !isKnown) setIsKnown(true);
  const loading = useLoad(() => fetchCards({ accountId }), { isNeeded: !isKnown && !!accountId });

  return (
    <Loaded {...loading} data={isKnown || !(loading.isLoading || hasFailed) || null}>
      {() => <CardActivationForm />}
    </Loaded>
  );
}

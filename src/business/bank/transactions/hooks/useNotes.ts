import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { getTransactionComplementaryInfo } from '@/business/bank/transactions/transactionsActions';
import { NO_NOTES } from '@/business/bank/transactions/transactionsConstants';
import type {
  BankTransaction,
  ComplementaryInformations,
} from '@/business/bank/transactions/transactionsTypes';
import { getErrorCode } from '@/core/errors/getErrorCode';
import { type Loading, useLoad } from '@/core/sagas/useLoad';

/**
 * Has the notes on a transaction read, again too when a reload of its list has dropped them. Where the server has none,
 * `create` makes the first ones. Until the store holds any there is nothing to show: what looks empty would be filled
 * in again, and erase what the server has.
 */
export function useNotes(
  transaction: BankTransaction,
  create: () => UnknownAction,
): Loading<ComplementaryInformations> {
  const dispatch = useDispatch();
  const { complementaryInformations: notes, areNotesDoubtful } = transaction;
  const { error, reload } = useLoad(() => getTransactionComplementaryInfo(transaction), {
    isNeeded: !notes || areNotesDoubtful,
  });

  const isNew = !!notes && Object.keys(notes).length === 0;
  const createFirst = useEffectEvent(() => dispatch(create()));
  useEffect(() => {
    if (isNew) createFirst();
  }, [isNew]);

  const data = notes && !isNew ? notes : null;
  return { data, error, isLoading: !data && (!error || getErrorCode(error) === NO_NOTES), reload };
}

import { call, put, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import {
  selectCorporate,
  selectDeliveryAddress,
  selectPinCode,
} from '@/business/corporate/corporateSelectors';
import { setCardPin, setCorporate, setDeliveryAddress } from '@/business/corporate/corporateSlice';
import type { CardOrderOutcome, Corporate, DeliveryAddress } from '@/business/corporate/corporateTypes';
import { giveOrder } from '@/core/sagas/giveOrder';

type CardOrder = {
  name: string;
  corporateId: string;
  /** Saved with the card's address. */
  offerId?: string;
  /** Has the bank make the card. */
  send: (pinCode?: string) => Generator;
  /** Whether this account shows that the bank has the order. */
  isOrdered: (account: BankAccount) => boolean;
};

/** Whatever the answer to this: it is no refusal of the card. */
async function readAccounts(): Promise<BankAccount[]> {
  try {
    return await accountsApi.getAccounts();
  } catch (cause) {
    throw new Error('the accounts could not be read after the order', { cause });
  }
}

/**
 * Orders a card with the address and the PIN from the store. What succeeded before a failure stays; the PIN is kept
 * until all has, so that the user may try again.
 */
export function* orderCard({ name, corporateId, offerId, send, isOrdered }: CardOrder) {
  let isEarlierOrder = true;
  function* order() {
    isEarlierOrder = false;
    const deliveryAddress: DeliveryAddress | null = yield select(selectDeliveryAddress);
    const pinCode: string | null = yield select(selectPinCode);
    const changes = { deliveryAddress: deliveryAddress ?? undefined, offerId };
    const corporate: Corporate = yield call(CorporateApi.patchCorporate, changes, corporateId);
    yield put(setCorporate({ corporate }));
    yield call(send, pinCode ?? undefined);
    return (yield call(readAccounts)) as BankAccount[];
  }
  const accounts: BankAccount[] = yield* giveOrder(name, call(order), async () => {
    const found = await readAccounts();
    return found.some(isOrdered) ? found : undefined;
  });
  yield put(setAccounts(accounts));
  yield put(setCardPin(null));
  // Of an earlier order the address counts, not one typed since.
  const corporate: Corporate | null = yield select(selectCorporate);
  if (corporate?.deliveryAddress) yield put(setDeliveryAddress(corporate.deliveryAddress));
  return { accounts, isEarlierOrder } satisfies CardOrderOutcome;
}

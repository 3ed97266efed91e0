import { call, put, select } from 'redux-saga/effects';
import { TdaeMemoryStorage } from '@/business/tdae/TdaeMemoryStorage';
import { selectArchivedRecords, selectTdaeMemories } from '@/business/tdae/tdaeSelectors';
import { setTdaeMemories } from '@/business/tdae/tdaeSlice';
import type { TdaeMemories, TdaeRecord, TdaeState } from '@/business/tdae/tdaeTypes';
import { attempt } from '@/core/sagas/attempt';

type Memories = TdaeState['memories'];

function* readMemories() {
  const stored: Memories = yield call(TdaeMemoryStorage.read);
  const held: Memories = yield select(selectTdaeMemories);
  yield put(setTdaeMemories({ ...stored, ...held }));
}

/** Brings what the phone remembers into the store. The declaration goes on without it. */
export function* sagaReadMemories() {
  yield call(attempt, call(readMemories));
}

/** Keeps what is new for accounts of a period, in the store and on the phone. */
export function* keepMemories(sortKey: string, changed: TdaeMemories) {
  const held: Memories = yield select(selectTdaeMemories);
  const memories = { ...held, [sortKey]: { ...held[sortKey], ...changed } };
  // Nobody can correct these any more.
  const archived: TdaeRecord[] = yield select(selectArchivedRecords);
  for (const record of archived) delete memories[record.sortKey];
  yield put(setTdaeMemories(memories));
  yield call(attempt, call(TdaeMemoryStorage.write, memories));
}

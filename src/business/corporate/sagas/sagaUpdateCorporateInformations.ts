import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { updateCorporateInformations } from '@/business/corporate/corporateActions';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { sagaLoadDocumentsData } from '@/business/invoice/sagas/sagaLoadDocumentsData';
import { sagaLoadUserDataMandatory } from '@/business/user/sagas/sagaLoadUserDataMandatory';
import { sagaSetUpCorporate } from '@/business/user/sagas/sagaSetUpCorporate';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { withAlert } from '@/core/sagas/withAlert';

/** Makes the company of a user who has none. */
function* createCorporate() {
  const { id: corporateId }: Corporate = yield call(sagaSetUpCorporate);
  const user: AuthenticatedUser = yield select(selectAuthenticatedUser);
  yield put(setAuthenticatedUser({ user: { ...user, corporateId } }));
  return corporateId;
}

/** Loads what others have got of their company since they signed in. */
function* loadNewCorporate() {
  try {
    yield call(sagaLoadUserDataMandatory);
  } catch (error) {
    // With a company in the store the next press wouldn't load it again.
    yield put(setCorporate({ corporate: null }));
    throw error;
  }
}

/** Tells the back end which company of the register it is; only then are there invoices to load. */
export const sagaUpdateCorporateInformations = withAlert(function* ({
  payload,
}: ReturnType<typeof updateCorporateInformations>) {
  // An earlier press may have made the company meanwhile.
  const known: Corporate | null = yield select(selectCorporate);
  const knownId = payload.corporateId ?? known?.id;
  const corporate: Corporate = yield call(CorporateApi.patchCorporateInformations, {
    corporate: payload.corporate,
    corporateId: knownId ?? (yield call(createCorporate)),
  });
  yield put(setCorporate({ corporate }));
  if (!knownId) yield call(loadNewCorporate);
  yield call(sagaLoadDocumentsData);
  return corporate;
});

/*
 * Takes the user and the picked company from the store, then patches the company if the user has a
 * corporateId and creates one otherwise. A creation goes through orderState, which is also given
 * findCreated as the way to look up a company through a fresh token and a reloaded user. Success
 * is tracked and the company returned; a failure is logged, tracked and thrown on to the caller.
 */
import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { CompanyInformation, Corporate } from '@/business/corporate/corporateTypes';
import { selectCompanyInformation } from '@/business/corporate/setupCorporateSlice';
import { refreshCredentials } from '@/business/user/identity/credentials';
import { sagaRefreshUser } from '@/business/user/sagas/sagaGetUser';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { trackEvent } from '@/core/analytics/trackEvent';
import { CustomError } from '@/core/errors/CustomError';
import { logException } from '@/core/errors/logging';
import { orderState } from '@/core/sagas/giveOrder';

/** The provider's ids begin with the kind of account. */
const toProviderId = (id: string) => (id.includes('auth0') ? id : `auth0|${id}`);

/** Only a new token tells of a company that was made since the sign-in. */
function* findCreated() {
  yield call(refreshCredentials);
  const { corporateId }: AuthenticatedUser = yield call(sagaRefreshUser);
  // Undefined means that even the reloaded user has no company.
  return corporateId ? ((yield call(CorporateApi.getCorporate, corporateId)) as Corporate) : undefined;
}

/** Gives the user the company they picked: a new one, or new information for the one they have. */
export function* sagaSetUpCorporate() {
  const user: AuthenticatedUser | null = yield select(selectAuthenticatedUser);
  // Declared outside the try so that the catch can report it: it is still undefined if the request
  // itself failed.
  let corporate: Corporate | undefined;
  try {
    const information: CompanyInformation | null = yield select(selectCompanyInformation);
    const company = {
      name: information?.name ?? '',
      siren: information?.siren ?? '',
      isMicroEntreprise: information?.isMicroEntreprise ?? false,
      legalFormCode: information?.legalFormCode ?? '',
    };
    // Refuses only when all four values are empty or false, as they are when nothing was picked. A
    // siren alone is enough, and so is isMicroEntreprise being true.
    if (!Object.values(company).some(Boolean)) {
      throw new CustomError({ message: 'Missing Informations to setup Corporate', log: false });
    }

    if (user?.corporateId) {
      const { corporateId } = user;
      corporate = (yield call(CorporateApi.patchCorporateInformations, {
        corporate: company,
        corporateId,
      })) as Corporate;
    } else {
      // This only describes the request; nothing is sent on this line. The id gets its prefix if
      // it lacks one: "abc" becomes "auth0|abc", while "auth0|abc" stays as it is.
      const order = call(CorporateApi.createCorporate, {
        firstname: user?.firstName ?? '',
        ...company,
        id: toProviderId(user?.id ?? ''),
        signUpInformation: { platform: 'APP' },
      });
      // A second one is refused, also when the first was made on another phone.
      corporate = yield* orderState<Corporate>('corporates/new', order, findCreated);
    }
    // Goes by the user read at the start, so a company created just now still counts as a sign-up.
    const eventType = user?.corporateId
      ? EnumTrackedEvents.SIGN_IN_SETUP_CORPORATE_SUCCESS
      : EnumTrackedEvents.SIGN_UP_CREATE_CORPORATE_SUCCESS;
    yield put(trackEvent({ eventType, eventData: corporate }));
    return corporate;
  } catch (error) {
    const eventType = EnumTrackedEvents.SIGN_IN_SETUP_CORPORATE_FAIL;
    logException(error, { user, corporate }, 'critical', eventType);
    trackAmplitude({ eventType, eventCategory: 'REDUX', user, eventData: { user, corporate } });
    throw error;
  }
}

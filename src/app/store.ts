/*
 * Builds the Redux store with its middleware, makes it known to the code that reads it from
 * outside React, and starts the sagas.
 */
import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { type RootState, rootReducer } from '@/app/rootReducer';
import { rootSaga } from '@/app/rootSaga';
import { getFreshCredentials } from '@/business/user/identity/credentials';
import { trackingMiddleware } from '@/core/analytics/trackingMiddleware';
import { setCredentialsSource } from '@/core/requests/credentialsSource';
import { setStore } from '@/core/store/getStore';

/** Makes the application's one store and lets its watchers listen. */
export function store(preloadedState?: Partial<RootState>) {
  const sagaMiddleware = createSagaMiddleware();
  const created = configureStore({
    reducer: rootReducer,
    // Actions carry functions: the promises that wait for them.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false }).concat(sagaMiddleware, trackingMiddleware),
    devTools: false,
    preloadedState,
  });
  setCredentialsSource(getFreshCredentials);
  setStore(created);
  // Comes last: the middleware must belong to a store before `run`, and the watchers start at
  // once, so credentials and store have to be in place.
  sagaMiddleware.run(rootSaga);
  return created;
}

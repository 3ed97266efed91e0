import type { UnknownAction } from '@reduxjs/toolkit';
import { call, cancel, race, take } from 'redux-saga/effects';
import { startTdaePeriod } from '@/business/tdae/tdaeSlice';
import type { Worker } from '@/core/sagas/promiseHandlingSaga';

/** Ends a saga when the declaration of another period begins: what it still finds would be taken for that period's. */
export const withinPeriod = (worker: Worker) =>
  function* workWithinPeriod(action: UnknownAction) {
    const { result, next }: { result?: unknown; next?: UnknownAction } = yield race({
      result: call(worker, action),
      next: take(startTdaePeriod.type),
    });
    // Whoever waits for the outcome learns of it as of any other cancellation.
    if (next) yield cancel();
    return result;
  };

import type { CallEffect } from 'redux-saga/effects';
import { logUnlessReported } from '@/core/errors/logging';

/** Runs a step on which no other depends, and tells whether it succeeded. A failure is reported and goes no further. */
export function* attempt(step: CallEffect) {
  try {
    yield step;
    return true;
  } catch (error) {
    logUnlessReported(error);
    return false;
  }
}

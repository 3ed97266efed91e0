import { createAction } from '@reduxjs/toolkit';

/** May show the survey of an event, one of the edition's `survicateEvents`. */
export const triggerSurvey = createAction<string>('triggerSurvey');
/** Asks for a review in the store. */
export const requestReview = createAction('requestReview');

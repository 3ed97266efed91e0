/*
 * Turns a context from the store into one event, then updates the user properties. The calls to
 * the service wait for one another: the company's id, the event, the properties. A step that fails
 * skips those after it, and `trackAmplitude` swallows the error, so callers need neither wait nor
 * catch.
 */
import dayjs from 'dayjs';
import type { Corporate, Subscription } from '@/business/corporate/corporateTypes';
import type { TdaeCorporateInfo } from '@/business/tdae/tdaeTypes';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { cleanReport } from '@/core/errors/cleanReport';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { analytics } from '@/platform/analytics';

export type EventCategory = 'REDUX' | 'SCREEN' | 'APPSTATE';

export type TrackingContext = {
  eventType: string;
  eventCategory: EventCategory;
  corporate?: Corporate | null;
  offer?: Subscription | null;
  globalStatus?: string | null;
  user?: AuthenticatedUser | null;
  tdaeCorporateInfo?: TdaeCorporateInfo | null;
  eventData?: unknown;
};

/**
 * Counts whole days, cut off and not rounded: 36 hours give 1. Without a date the result is null,
 * not 0.
 */
const daysSince = (date?: string | null) => (date ? dayjs().diff(dayjs(date), 'day') : null);

function prepareEventData(eventData: unknown): unknown {
  const error = (eventData as { error?: unknown } | undefined)?.error;
  // JSON writes a bare `Error` as `{}`, since its message is not enumerable, so the error is
  // cleaned before it becomes text. The copy leaves the caller's object with its real error.
  const data = error ? { ...(eventData as object), error: JSON.stringify(cleanReport(error)) } : eventData;
  // The option concerns the event's own data; the error was already cleaned without it.
  return cleanReport(data, { keepIban: true });
}

async function send({
  eventType,
  eventCategory,
  corporate,
  offer,
  globalStatus,
  user,
  ...context
}: TrackingContext) {
  // Set before the event is logged; with no company loaded, this step is skipped.
  if (corporate?.id) await analytics.setUserId(corporate.id);
  const contextScreen = getCurrentRouteName();
  const createdSinceDays = daysSince(corporate?.createdAt);
  const offerStartedSinceDays = daysSince(offer?.startedAt);
  const { tdaeCorporateInfo } = context;

  // Names go out in capitals, so `company_loaded` arrives as `COMPANY_LOADED`.
  await analytics.logEvent(eventType.toUpperCase(), {
    eventCategory: eventCategory.toUpperCase(),
    contextScreen,
    globalStatus,
    createdSinceDays,
    offerStartedSinceDays,
    eventSource: 'FRONT_MOBILE',
    eventData: prepareEventData(context.eventData),
  });
  await analytics.setUserProperties({
    isMicroEntreprise: corporate?.isMicroEntreprise,
    isPhysicalPerson: corporate?.isPhysicalPerson,
    legalFormCode: corporate?.legalFormCode,
    createdAt: corporate?.createdAt,
    createdSinceDays,
    activityCode: corporate?.activityCode,
    offerId: offer?.offerId,
    offerStartedAt: offer?.startedAt,
    offerStartedSinceDays,
    globalStatus,
    status: corporate?.statuses,
    globalStatusValidatedAt: corporate?.globalStatusValidatedAt,
    auth0Id: user?.id,
    ...(tdaeCorporateInfo && {
      TDAEStatus: tdaeCorporateInfo.status,
      TDAEPeriodicity: tdaeCorporateInfo.periodicity,
    }),
  });
}

/** Sends one event with what is known of the company. No flow depends on it: an event that fails is lost. */
export async function trackAmplitude(context: TrackingContext): Promise<void> {
  try {
    await send(context);
  } catch {
    // Lost, as said above.
  }
}

import type { LocalNotificationKey } from '@/business/notifications/LocalNotificationsStorage';

/** The signed-in user, made from what the identity provider tells. What it doesn't tell is absent. */
export type AuthenticatedUser = {
  /** Absent while the user has no company. */
  corporateId?: string;
  email: string;
  emailVerified: boolean;
  firstName?: string;
  lastName?: string;
  /** Absent until the user has proved it with an SMS code. */
  phoneNumber?: string;
  id: string;
  /** The request for approval that came with this sign-in, and whether it is settled. */
  actionId?: string;
  hasCompletedSCA?: boolean;
  /** Whether the user has a phone that approves operations, and whether it is this one. */
  isEnrolled?: boolean;
  isMainDevice?: boolean;
};

export type UserState = {
  authenticatedUser: AuthenticatedUser | null;
  /** True once a sign-in is complete: links and notifications wait for it. */
  signInSuccess: boolean;
  hasAlreadyDisplayedSurvey: boolean;
  /** The cards of the home page that the user dismissed. */
  localNotifications: Record<LocalNotificationKey, { deleted: boolean }>;
};

/** The password never enters the store: its field stays empty. */
export type FormsState = { signInForm: { email: string; password: string } };

/** An SMS code that was sent; the screen gives it back with the code that the user types. */
export type MfaChallenge = { mfaToken: string; oobCode: string; phoneNumber?: string };

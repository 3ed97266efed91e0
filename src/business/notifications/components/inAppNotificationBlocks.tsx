/*
 * Gives, for an event type, what sets a notification's card apart from the plain one: header,
 * logo, colours and picture. A caller looks up the function under the event type and calls it with
 * the notification's card type, which matters just to the entries that draw a bank card. The
 * result is a plain object with a new picture element per call, and a field left out means the
 * default look. Nothing here reads state, so the look depends on these two values alone.
 */
import type { ReactElement } from 'react';
import { EnumOfferType } from '@/business/corporate/corporateConstants';
import { EnumInAppNotificationEventType } from '@/business/notifications/inAppNotificationsConstants';
import type { InAppNotification } from '@/business/notifications/inAppNotificationsTypes';
import { AccountCreated } from '@/business/notifications/pictures/AccountCreated';
import { BankCard, type BankCardProps } from '@/business/notifications/pictures/BankCard';
import { InformationValidated } from '@/business/notifications/pictures/InformationValidated';
import { NewMandate } from '@/business/notifications/pictures/NewMandate';
import { NewNotification } from '@/business/notifications/pictures/NewNotification';
import { StatementAvailable } from '@/business/notifications/pictures/StatementAvailable';
import { Welcome } from '@/business/notifications/pictures/Welcome';
import { THEME } from '@/core/brand/theme';
import type { TextKey } from '@/core/texts/I18n';
import type { ShadedColor } from '@/design-system/components/typography/Amount';

/** How the card of a notification looks, as far as it differs from the others. */
export type InAppNotificationBlock = {
  /** Takes the place of the category. */
  header?: TextKey;
  /** The header begins with the icon of the category and ends with the product's logo, which begins it otherwise. */
  withBankLogo?: boolean;
  /** Of the category's icon. */
  badgeColor?: string;
  contentColor?: string;
  /** Without it the amount is black. */
  amountShade?: ShadedColor;
  picture?: ReactElement;
};

type CardType = InAppNotification['cardType'];

/**
 * A notification without a card type compares as unequal to EXTENDED, so its card isn't black.
 */
const drawCard = (state: BankCardProps['state'], cardType: CardType) => (
  <BankCard state={state} isBlack={cardType === EnumOfferType.EXTENDED} />
);

/**
 * Taken out of the constant so that the table below can use the short names as computed keys. The
 * keys are the values, so BANKABLE_CARD_BLOCKED files its entry under "bankable_card_cancelled".
 */
const {
  BANKABLE_CREDIT_PAYMENT,
  BANKABLE_CARD_BLOCKED,
  AUTH0_POST_CONFIRMATION,
  BANKABLE_ACCOUNT_CREATED,
  BANKABLE_CARD_ORDER,
  NEW_ACCOUNT_STATEMENT_AVAILABLE,
  BANKABLE_REPLACEMENT_CARD_PREORDER,
  BANKABLE_REPLACEMENT_CARD_ORDER,
  BANKABLE_CARD_ACTIVATED,
  BANKABLE_B2B_MANDATE_TO_ACTIVATE,
  BANKABLE_REJECTED_DIRECT_DEBIT,
  BANK_CHEQUE_PAYMENT,
  GLOBAL_STATUS_FIRST_VALIDATION,
  BANKABLE_INCORRECT_PAYMENT_DETAILS,
  DEFAULT,
} = EnumInAppNotificationEventType;

/**
 * The Record type demands an entry for each event type: a new one in the constants doesn't compile
 * until it has a block here.
 */
export const IN_APP_NOTIFICATION_BLOCKS: Record<
  EnumInAppNotificationEventType,
  (cardType: CardType) => InAppNotificationBlock
> = {
  [BANKABLE_CREDIT_PAYMENT]: () => ({ withBankLogo: true, amountShade: 'GREEN' }),
  [BANK_CHEQUE_PAYMENT]: () => ({ withBankLogo: true, amountShade: 'GREEN' }),
  [BANKABLE_CARD_BLOCKED]: (cardType) => ({
    contentColor: THEME.danger.default,
    amountShade: 'RED',
    picture: drawCard('locked', cardType),
  }),
  [NEW_ACCOUNT_STATEMENT_AVAILABLE]: () => ({ picture: <StatementAvailable /> }),
  [AUTH0_POST_CONFIRMATION]: () => ({
    header: 'notifications.header.auth0_create_corporate',
    picture: <Welcome />,
  }),
  [BANKABLE_ACCOUNT_CREATED]: () => ({ picture: <AccountCreated /> }),
  [BANKABLE_CARD_ORDER]: (cardType) => ({
    header: 'notifications.header.bankable_card_order',
    picture: drawCard('inEnvelope', cardType),
  }),
  [BANKABLE_CARD_ACTIVATED]: (cardType) => ({
    header: 'notifications.header.bankable_card_activated',
    picture: drawCard('activated', cardType),
  }),
  // Both replacement events show the envelope as BANKABLE_CARD_ORDER does, but without a header of
  // their own they keep the category there.
  [BANKABLE_REPLACEMENT_CARD_PREORDER]: (cardType) => ({ picture: drawCard('inEnvelope', cardType) }),
  [BANKABLE_REPLACEMENT_CARD_ORDER]: (cardType) => ({ picture: drawCard('inEnvelope', cardType) }),
  [BANKABLE_B2B_MANDATE_TO_ACTIVATE]: () => ({ picture: <NewMandate /> }),
  [BANKABLE_REJECTED_DIRECT_DEBIT]: () => ({
    withBankLogo: true,
    badgeColor: THEME.danger.default,
    amountShade: 'GRAY',
  }),
  [GLOBAL_STATUS_FIRST_VALIDATION]: () => ({
    header: 'notifications.header.global_status_first_validation',
    picture: <InformationValidated />,
  }),
  [BANKABLE_INCORRECT_PAYMENT_DETAILS]: () => ({ picture: <NewNotification /> }),
  // This is a kind that a notification carries itself, "default_notification", and no fallback:
  // looking up an unknown type gives undefined. The slice drops unknown kinds before they are
  // held.
  [DEFAULT]: () => ({ amountShade: 'GREEN' }),
};

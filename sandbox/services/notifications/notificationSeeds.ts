/*
 * Builds the notifications that the state starts with, all for one company. A table written by
 * hand brings the different kinds, and two generated series of statements and credits add the
 * bulk. Rows hold an age in days instead of a date, so the timestamps move with the day of
 * seeding. seedNotifications joins the three sources, adds ids and timestamps, and sorts.
 */
import { daysAgo } from '../../world';

interface Notification {
  id: string;
  corporateId: string;
  eventCategory: string;
  eventType: string;
  title: string;
  content: string;
  /** Euros, below zero for money that went out. */
  amount?: number;
  /** The offer that the card belongs to. */
  cardType?: string;
  /**
   * Kept as text: the sort below and the paging test both compare it as a string, so all entries
   * must share one format.
   */
  publishedAt: string;
  /**
   * Unset in the seeds; the delete call sets it.
   */
  isArchived?: boolean;
}

/**
 * What a row says by itself; seedNotifications adds the other three fields.
 */
type Event = Omit<Notification, 'id' | 'corporateId' | 'publishedAt'>;

/**
 * The event name gets its prefix here: 'card_order' becomes 'bankable_card_order'. Rows of another
 * category are written out in full, even the one whose type also starts with bankable_. As more is
 * spread last, it can add an amount or a cardType.
 */
const bankable = (event: string, title: string, content: string, more: Partial<Event> = {}): Event => ({
  eventCategory: 'bankable',
  eventType: `bankable_${event}`,
  title,
  content,
  ...more,
});

const credit = (from: string, amount: number) =>
  bankable('credit_payment', 'Virement reçu', `${from} vous a envoyé un virement.`, { amount });

/** What happened to a plumber with an account, latest first, and how many days ago. */
const EVENTS: [days: number, event: Event, time?: string][] = [
  [0, credit('Galerie Lumière', 659.2)],
  [
    0,
    bankable(
      'b2b_mandate_to_activate',
      'Prélèvement à autoriser',
      'La Mutuelle des Artisans souhaite prélever votre compte. Elle attend votre accord.',
    ),
  ],
  [
    1,
    {
      eventCategory: 'bank',
      eventType: 'bank_cheque_payment',
      title: 'Chèque encaissé',
      content: 'le chèque de la mairie de Saint-Aubin est sur votre compte.',
      amount: 1250,
    },
  ],
  // A day later on French clocks.
  [
    3,
    {
      eventCategory: 'bank',
      eventType: 'bankable_rejected_direct_debit',
      title: 'Prélèvement rejeté',
      content: 'le prélèvement d’Électricité de l’Ouest n’a pas pu être payé.',
      amount: -72.31,
    },
    '23:30',
  ],
  [
    4,
    bankable(
      'incorrect_payment_details_used',
      'Virement non reçu',
      'Votre client a utilisé un IBAN erroné. Vous pouvez lui renvoyer vos coordonnées.',
    ),
  ],
  [
    6,
    {
      eventCategory: 'bank',
      eventType: 'default_notification',
      title: 'Aide en ligne',
      content: 'https://www.zelto.example/aide/attestations-et-releves-de-compte',
    },
  ],
  // A kind that the application doesn't know.
  [8, bankable('savings_offer', 'Nouveau livret', 'Découvrez notre livret pour les professionnels.')],
  [
    20,
    bankable('card_activated', 'Carte activée', 'Vous pouvez payer avec votre nouvelle carte.', {
      cardType: 'EXTENDED_CARD',
    }),
  ],
  [
    28,
    bankable('replacement_card_order', 'Carte en route', 'Votre nouvelle carte arrive sous dix jours.', {
      cardType: 'EXTENDED_CARD',
    }),
  ],
  [
    29,
    bankable(
      'replacement_card_preorder',
      'Nouvelle carte',
      'Choisissez le code de votre nouvelle carte pour la recevoir.',
      { cardType: 'EXTENDED_CARD' },
    ),
  ],
  [
    29,
    bankable('card_cancelled', 'Carte bloquée', 'Votre carte est en opposition. Elle ne peut plus servir.', {
      cardType: 'BASIC_CARD',
    }),
  ],
  [
    350,
    bankable('card_order', 'Carte commandée', 'Votre carte arrive chez vous sous dix jours.', {
      cardType: 'BASIC_CARD',
    }),
  ],
  [351, bankable('account_created', 'Compte ouvert', 'Votre compte professionnel est prêt.')],
  [
    352,
    {
      eventCategory: 'kyc',
      eventType: 'global_status_first_validation',
      title: 'Informations vérifiées',
      content: 'vos informations sont validées. Merci de votre patience.',
    },
  ],
  [
    360,
    {
      eventCategory: 'auth0',
      eventType: 'auth0_create_corporate',
      title: 'Bienvenue',
      content: 'votre profil est créé.',
    },
  ],
  // Older than what the application asks for.
  [380, credit('Association des Artisans', 45)],
];

/**
 * All statement rows share this object; the spread in seedNotifications gives each notification a
 * copy of its own.
 */
const STATEMENT: Event = {
  eventCategory: 'bank',
  eventType: 'new_account_statement_available',
  title: 'Relevé disponible',
  content: 'votre relevé du mois dernier vous attend.',
};

/** Newest first, more than two pages. */
export function seedNotifications(): Notification[] {
  // Eleven statements, 30 days apart: 10, 40 and so on up to 310 days ago.
  const statements = Array.from({ length: 11 }, (_, index): (typeof EVENTS)[number] => [
    10 + index * 30,
    STATEMENT,
  ]);
  // Twenty-four credits, 13 days apart, from 12 to 311 days ago. Even indexes come from the
  // gallery with 646.4, odd ones from the town hall with 1262.5.
  const credits = Array.from({ length: 24 }, (_, index): (typeof EVENTS)[number] => [
    12 + index * 13,
    credit(index % 2 ? 'Mairie de Saint-Aubin' : 'Galerie Lumière', index % 2 ? 1262.5 : 646.4),
  ]);
  // Ids are given before the sort, so they follow this joined order and not the dates: EVENTS
  // takes 0 to 15, the statements 16 to 26, the credits 27 to 50. A row added to EVENTS shifts the
  // ids behind it. Equal timestamps keep this order, as the sort is stable.
  return [...EVENTS, ...statements, ...credits]
    .map(([days, event, time], index) => ({
      ...event,
      id: `notification-${index}`,
      corporateId: 'corporate-thomas',
      // As the back end writes it, with more than the usual three digits.
      publishedAt: daysAgo(days, time).replace('Z', '000Z'),
    }))
    .sort((one, other) => other.publishedAt.localeCompare(one.publishedAt));
}

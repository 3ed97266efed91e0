/*
 * The figures that several icons share, so that they have the same proportions everywhere.
 * Those that start with "M" stand at their place in the 24 by 24 box; the others follow a move to the
 * point that their comment names.
 */

/** A round dot as wide as the line: the round caps of an outline without extent. */
export const DOT = 'h.01z';

export const RING = 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0z';
/** The ring of a radio button: it leaves the right third of the box empty. */
export const RADIO_RING = 'M1 12a7 7 0 1 0 14 0a7 7 0 1 0-14 0z';
export const SQUARE = 'M6 3h12a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3z';
export const SQUARE_OPEN_AT_CORNER = 'M12 3H6a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h12a3 3 0 0 0 3-3v-6';
export const SCAN_CORNERS =
  'M7 3H5a2 2 0 0 0-2 2v2M17 3h2a2 2 0 0 1 2 2v2M21 17v2a2 2 0 0 1-2 2h-2M7 21H5a2 2 0 0 1-2-2v-2';

/** From its centre, and back to it: the round badge laid over a corner of another figure. */
export const BADGE = 'm-4.5 0a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0zm4.5 0';
/** From its centre. */
export const QUESTION_MARK = 'm-2.6-2.4a2.6 2.6 0 1 1 3.7 2.4c-.7.3-1.1.9-1.1 1.7m0 3.2h.01z';
/** From its point: a pencil that writes down to the left. */
export const PENCIL = 'v-3l7-7a2.12 2.12 0 0 1 3 3l-7 7z';

export const HEAD = 'M8 7a4 4 0 1 0 8 0a4 4 0 1 0-8 0z';
export const SHOULDERS = 'M4 21c0-4 3.6-6.5 8-6.5s8 2.5 8 6.5';

/** Portrait page with its upper right corner folded. */
export const PAGE =
  'M13.5 3h-6A2.5 2.5 0 0 0 5 5.5v13A2.5 2.5 0 0 0 7.5 21h9a2.5 2.5 0 0 0 2.5-2.5v-10zv3a2.5 2.5 0 0 0 2.5 2.5h3';
/** The same page with round corners, its lower right corner left to another figure. */
export const SHEET_OPEN_AT_CORNER =
  'M9.5 21h-4A2.5 2.5 0 0 1 3 18.5v-13A2.5 2.5 0 0 1 5.5 3h9A2.5 2.5 0 0 1 17 5.5v3';

/** From the left end of its top edge: a payment card, an envelope. */
export const CARD =
  'h13a2.5 2.5 0 0 1 2.5 2.5v9a2.5 2.5 0 0 1-2.5 2.5h-13a2.5 2.5 0 0 1-2.5-2.5v-9a2.5 2.5 0 0 1 2.5-2.5z';
/** From the left end of its top edge: the payment card at half its size, with its stripe. */
export const SMALL_CARD =
  'h6.5a1.25 1.25 0 0 1 1.25 1.25v4.5a1.25 1.25 0 0 1-1.25 1.25h-6.5a1.25 1.25 0 0 1-1.25-1.25v-4.5a1.25 1.25 0 0 1 1.25-1.25zm-1.25 2.75h9';
/** Payment card with its stripe, open below for an arrow. */
export const CARD_OPEN_BELOW =
  'M7 17H5.5A2.5 2.5 0 0 1 3 14.5v-9A2.5 2.5 0 0 1 5.5 3h13A2.5 2.5 0 0 1 21 5.5v9a2.5 2.5 0 0 1-2.5 2.5H17M3 7.5h18';
/** Banknote with its coin and bars, open above for an arrow. */
export const BANKNOTE_OPEN_ABOVE =
  'M7 8H5.5A2.5 2.5 0 0 0 3 10.5v8A2.5 2.5 0 0 0 5.5 21h13a2.5 2.5 0 0 0 2.5-2.5v-8A2.5 2.5 0 0 0 18.5 8H17M9.5 15a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0zM6.5 13.5v3M17.5 13.5v3';

export const BANK_ROOF = 'M3 7.5 12 3l9 4.5v3H3z';
/** The two columns and the stepped base under the right half of the roof, beside another figure. */
export const BANK_RIGHT_HALF = 'M14.5 10.5v7M18.5 10.5v7M13.5 17.5h6M12.75 21H21';
export const ARROW_INTO_BANK = 'M6 21v-7m-3 3 3-3 3 3';

/** Receipt with its zigzag edge cut off for a badge. */
export const RECEIPT_OPEN_AT_CORNER =
  'M19 10.5v-5A2.5 2.5 0 0 0 16.5 3h-9A2.5 2.5 0 0 0 5 5.5v15l2.33-1.75 2.34 1.75';
export const PAPER_CLIP =
  'M19.5 11.5l-7.6 7.6a5 5 0 0 1-7.07-7.07l7.9-7.9a3.4 3.4 0 0 1 4.81 4.81l-7.8 7.8a1.8 1.8 0 0 1-2.55-2.55l7.2-7.2';
export const EYE = 'M2.5 12C4.5 8 8 5.5 12 5.5s7.5 2.5 9.5 6.5c-2 4-5.5 6.5-9.5 6.5S4.5 16 2.5 12z';
export const LENS = 'M3 10.75a7.75 7.75 0 1 0 15.5 0a7.75 7.75 0 1 0-15.5 0zM16.25 16.25 21 21';

/** The tall block and the two wings of an office building on its ground line. */
export const BUILDING =
  'M8.5 21V5A2 2 0 0 1 10.5 3h3a2 2 0 0 1 2 2v16M8.5 10H5a1.5 1.5 0 0 0-1.5 1.5V21M15.5 10H19a1.5 1.5 0 0 1 1.5 1.5V21M2 21h20';

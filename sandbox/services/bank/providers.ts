/*
 * Keeps the invented banks that a user can connect to, says which of them are on offer, and draws
 * their logos. The control panel changes the name in `bankList`, and `offeredBanks` reads it on
 * each call, so that a switch works at once. Looking up a bank by id ignores that choice. Replies
 * carry a logo address built from the id, which the logo route takes apart again.
 */
import type { FastifyRequest } from 'fastify';
import { originOf } from '../../files';
import { type Color, drawPng } from '../../png';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { defineState } from '../../world';

interface Provider {
  id: string;
  name: string;
  /**
   * Set for a branch only; several branches then share one `name` and differ in `id`.
   */
  branchName?: string;
  /** Whether it is offered to a company that has no account with us. */
  isForOnboarding?: boolean;
}

const branch = (name: string, id: string, branchName: string): Provider => ({
  id,
  name,
  branchName,
  isForOnboarding: true,
});

/** Banks that don't exist. */
const PROVIDERS: Provider[] = [
  { id: 'horizon', name: 'Crédit Horizon', isForOnboarding: true },
  { id: 'oceane', name: 'Banque Océane' },
  { id: 'verger', name: 'Le Verger', isForOnboarding: true },
  branch('Crédit Montfleur', 'montfleur-nord', 'Montfleur Nord'),
  branch('Crédit Montfleur', 'montfleur-cevennes', 'Montfleur Cévennes'),
  branch('Crédit Montfleur', 'montfleur-rhone', 'Montfleur Rhône'),
  { id: 'etoile', name: 'Étoile & Fils' },
  { id: 'batisseurs', name: 'Mutuelle des Bâtisseurs' },
  { id: 'pixel', name: 'Pixel Bank' },
];

const KINDS = ['Banque', 'Caisse', 'Crédit', 'Société'];
/**
 * Names run through the four kinds and count from 1, ids from 0: index 5 gives `many-5`, called
 * "Caisse 6".
 */
const MANY = Array.from({ length: 500 }, (_, index) => ({
  id: `many-${index}`,
  name: `${KINDS[index % KINDS.length]} ${index + 1}`,
  isForOnboarding: true,
}));
/**
 * Every bank of every list, so that one picked earlier is still found after the list was switched.
 */
const ALL = [...PROVIDERS, ...MANY];

export const BANK_LISTS = {
  normal: PROVIDERS,
  empty: [],
  'one bank': PROVIDERS.slice(0, 1),
  'one bank with branches': PROVIDERS.filter(({ branchName }) => branchName),
  '500 banks': MANY,
} satisfies Record<string, Provider[]>;

/**
 * The cast keeps the type open to the other lists; without it `name` would be a plain string.
 */
export const bankList = defineState('bankList', () => ({ name: 'normal' as keyof typeof BANK_LISTS }));

export const offeredBanks = (): Provider[] => BANK_LISTS[bankList().name];

export function findProvider(id: string): Provider {
  return ALL.find((provider) => provider.id === id) ?? refuse(404, 'provider_not_found', id);
}

/**
 * Leaves `branchName` out altogether when there is none, and doesn't pass `isForOnboarding` on.
 */
export const providerToReply = (request: FastifyRequest, { id, name, branchName }: Provider) => ({
  id,
  name,
  ...(branchName && { branchName }),
  logoUrl: `${originOf(request)}/bank-logos/${id}.png`,
});

const LOGO_SIZE = 96;
const WHITE: Color = [255, 255, 255, 255];
const COLORS: Color[] = [
  [23, 92, 158, 255],
  [0, 128, 120, 255],
  [196, 64, 52, 255],
  [108, 66, 148, 255],
  [214, 138, 24, 255],
  [52, 72, 94, 255],
];
/** What is white on a logo, its points counted from the middle. */
const SHAPES: ((x: number, y: number) => boolean)[] = [
  (x, y) => Math.hypot(x, y) < 20,
  (x, y) => Math.abs(y - 8 * Math.sin(x / 8)) < 6,
  (x, y) => Math.abs(x) + Math.abs(y) < 26,
  (x, y) => Math.abs(x) < 24 && y > -20 && y < 20 && (x + 24) % 16 < 9,
];

/** Branches of one bank share its logo. */
function drawLogo({ name }: Provider): Buffer {
  // Counts distinct names, not entries: the three branches of Crédit Montfleur all get 3, and
  // Étoile & Fils comes next with 4.
  const index = [...new Set(ALL.map((provider) => provider.name))].indexOf(name);
  // Shape and colour each start over at their own length, so 4 gives the first shape with the
  // fifth colour. With four shapes and six colours, a pair returns after twelve names.
  const isWhite = SHAPES[index % SHAPES.length];
  return drawPng(LOGO_SIZE, (x, y) =>
    isWhite(x - LOGO_SIZE / 2, y - LOGO_SIZE / 2) ? WHITE : COLORS[index % COLORS.length],
  );
}

export function addBankLogos(service: Service): void {
  service.get('/:name', { token: 'refused' }, ({ params, reply }) => {
    reply.type('image/png');
    // The file name is the id with `.png` behind it, which has to go before the lookup.
    return drawLogo(findProvider(params.name.replace(/\.png$/, '')));
  });
}

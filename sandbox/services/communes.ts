/*
 * Looks communes up in a made-up list, by postcode or by the start of the name. A postcode goes
 * first, and the name is then ignored; with neither, the request is refused. All matches are
 * returned, without pages or a limit.
 */
import { oneOf, optional, text } from '../checks';
import { refuse } from '../refuse';
import type { Service } from '../service';
import { toPlainLetters } from './corporate/companyRegister';

interface Commune {
  nom: string;
  codesPostaux: string[];
}

/** From the first postcode to the last. */
const postcodes = (first: number, last: number, step = 1): string[] =>
  Array.from({ length: (last - first) / step + 1 }, (_, index) =>
    String(first + index * step).padStart(5, '0'),
  );

/**
 * Ranges include both ends: postcodes(6_000, 6_300, 100) makes (300 / 100) + 1 = 4 codes, 06000,
 * 06100, 06200 and 06300. The padding restores the leading zero that a number can't hold.
 */
const COMMUNES: Commune[] = [
  // Where whoever tries the application may say they were born.
  { nom: 'Paris', codesPostaux: postcodes(75_001, 75_020) },
  { nom: 'Marseille', codesPostaux: postcodes(13_001, 13_016) },
  { nom: 'Lyon', codesPostaux: postcodes(69_001, 69_009) },
  { nom: 'Toulouse', codesPostaux: postcodes(31_000, 31_500, 100) },
  { nom: 'Nice', codesPostaux: postcodes(6_000, 6_300, 100) },
  { nom: 'Nantes', codesPostaux: postcodes(44_000, 44_300, 100) },
  { nom: 'Montpellier', codesPostaux: ['34000', '34070', '34080', '34090'] },
  { nom: 'Strasbourg', codesPostaux: postcodes(67_000, 67_200, 100) },
  { nom: 'Bordeaux', codesPostaux: ['33000', '33100', '33200', '33300', '33800'] },
  { nom: 'Lille', codesPostaux: ['59000', '59160', '59260', '59777', '59800'] },
  { nom: 'Rennes', codesPostaux: ['35000', '35200', '35700'] },
  { nom: 'Quimper', codesPostaux: ['29000'] },
  { nom: 'Bourg-la-Fiction', codesPostaux: ['29999'] },
  { nom: 'Saint-Exemple', codesPostaux: ['38998', '38999'] },
  { nom: 'Saint-Exemple-sur-Mer', codesPostaux: ['13999'] },
  { nom: 'Écrouves-le-Modèle', codesPostaux: ['54999'] },
  // Merged into a neighbour: such communes have no postcode any more.
  { nom: 'Bourg-l’Ancien', codesPostaux: [] },
  // As many as a short name can find.
  ...Array.from({ length: 1000 }, (_, index) => ({
    nom: `Villeneuve-l’Exemple ${index + 1}`,
    codesPostaux: [String(50_000 + index)],
  })),
];

/** The public look-up of communes, which knows nothing of our customers. */
export function addCommunes(service: Service): void {
  service.get(
    '/communes',
    {
      token: 'refused',
      query: {
        codePostal: optional(text),
        nom: optional(text),
        format: oneOf('json'),
        geometry: oneOf('centre'),
      },
    },
    ({ query: { codePostal, nom } }) => {
      // Only a whole postcode matches: 38999 finds Saint-Exemple, 3899 finds nothing.
      if (codePostal) return COMMUNES.filter(({ codesPostaux }) => codesPostaux.includes(codePostal));
      const wanted = toPlainLetters(nom ?? refuse(400, 'required', 'nom'));
      // Both sides lose case and accents, so "ecrou" finds Écrouves-le-Modèle. Only the start
      // counts: "saint-exemple" finds two communes, "exemple" none.
      return COMMUNES.filter((commune) => toPlainLetters(commune.nom).startsWith(wanted));
    },
  );
}

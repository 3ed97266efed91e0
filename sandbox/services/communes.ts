import { oneOf, optional, text } from '../checks';
import { refuse } from '../refuse';
import type { Service } from '../service';
import { toPlainLetters } from './corporate/companyRegister';

interface Commune {
  nom: string;
  codesPostaux: string[];
}

const COMMUNES: Commune[] = [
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
      if (codePostal) return COMMUNES.filter(({ codesPostaux }) => codesPostaux.includes(codePostal));
      const wanted = toPlainLetters(nom ?? refuse(400, 'required', 'nom'));
      return COMMUNES.filter((commune) => toPlainLetters(commune.nom).startsWith(wanted));
    },
  );
}

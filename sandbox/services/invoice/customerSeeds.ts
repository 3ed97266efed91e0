/*
 * Builds the seven customers that one company starts with, by laying each model over a set of
 * default fields. The ids run from customer-1 to customer-7 in the order of the models, so moving
 * a model changes its id and its dates.
 */
import { daysAgo } from '../../world';
import type { Customer } from './invoiceWorld';

type Model = Pick<Customer, 'name' | 'address'> & Partial<Customer>;

const at = (street: string, zipCode: string, city: string, addressAdditional = '') => ({
  street,
  addressAdditional,
  zipCode,
  city,
  country: 'France',
});

/** The customers of a plumber. */
const MODELS: Model[] = [
  {
    name: 'Galerie Lumière',
    address: at('18 rue des Échantillons', '13006', 'Marseille', 'Rez-de-chaussée'),
    sirenOrSiret: '000000109',
    email: 'compta@galerie-lumiere.example',
    phone: '+33199006001',
  },
  {
    name: 'Mairie de Saint-Aubin',
    address: at('1 place de la Mairie', '13990', 'Saint-Aubin'),
    sirenOrSiret: '00000011700014',
    VATNumber: 'FR00000000117',
    email: 'marches@saint-aubin.example',
  },
  { name: 'Mme Odile Pasquier', address: at('7 montée des Oliviers', '13007', 'Marseille', '3e étage') },
  {
    name: 'Syndic des Trois Fontaines et de la résidence du Vieux-Port',
    address: at('240 boulevard de la Démonstration', '13008', 'Marseille'),
    email: 'travaux@trois-fontaines.example',
    phone: '+33199006004',
  },
  { name: 'Hôtel du Pont Neuf', address: at('2 quai du Modèle', '13002', 'Marseille') },
  { name: 'M. Jean Leroux', address: at('31 chemin Vert', '13400', 'Aubagne'), phone: '+33639980731' },
  { name: 'Boulangerie Fournil d’Or', address: at('5 rue du Four', '13005', 'Marseille'), isArchived: true },
];

export function seedCustomers(): Customer[] {
  // The model is spread last so that it can override a default, as the bakery does with
  // isArchived. Creation goes from 390 days ago for the first customer to 270 for the seventh,
  // while the last update goes from 30 to 36 days ago: the oldest customer is the one updated
  // latest.
  return MODELS.map((model, index) => ({
    id: `customer-${index + 1}`,
    corporateId: 'corporate-thomas',
    isArchived: false,
    // Late in the evening: where it is summer, that was the next day already.
    createdAt: daysAgo(390 - index * 20, '22:30'),
    updatedAt: daysAgo(30 + index, '09:00'),
    ...model,
  }));
}

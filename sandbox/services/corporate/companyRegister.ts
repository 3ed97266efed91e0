/** A company of the national register, as the search and the choice of one need it. All are made up. */
export interface RegisteredCompany {
  /**
   * Nine digits kept as text, because the leading zeros belong to it. It is the key of the
   * register and must be unique.
   */
  siren: string;
  /** Missing when the company keeps its details to itself. */
  name?: string;
  street: string;
  /**
   * Keeps this name in search results, but becomes zipCode in the address of a chosen company.
   */
  postalCode: string;
  city: string;
  legalFormCode: string;
  /**
   * Not part of the search results; it reaches the application only in the information of a chosen
   * company.
   */
  legalFormLabel: string;
  activityCode: string;
  activityLabel: string;
  activityStartDate: string;
  /**
   * Once a company is found in the register, this value is used and the one sent with the choice
   * is ignored, even when it is missing here.
   */
  isMicroEntreprise?: boolean;
  /**
   * Set through SOLE_TRADER alone; other entries leave it out rather than say false.
   */
  isPhysicalPerson?: boolean;
  /**
   * Independent of the name: one entry without a name has true here, and some with a name have
   * false. Neither the search nor findInRegister filters on it, so such companies are still found.
   */
  diffusible: boolean;
  /**
   * Sent with the search results, but choosing a company doesn't look at it. It is dropped from
   * the information that gets stored.
   */
  isLegalFormValid: boolean;
}

/**
 * Spread at the start of an entry, so that a field written later in the same entry overrides it.
 * An entry that sets isLegalFormValid to false must do so after the spread.
 */
const ACCEPTED = { diffusible: true, isLegalFormValid: true };
/**
 * Contains ACCEPTED already, so an entry spreads one or the other. Name and isMicroEntreprise are
 * left to each entry, as sole traders differ in them.
 */
const SOLE_TRADER = {
  ...ACCEPTED,
  legalFormCode: '1000',
  legalFormLabel: 'Entrepreneur individuel',
  isPhysicalPerson: true,
};

/** Adds the check digit: twice every second digit, and the digits of it all make a multiple of ten. */
function completeSiren(start: string): string {
  // Expects the first eight digits. For 00001001 the digit at index 4 counts 1 and the one at
  // index 7 counts 2, which makes 3. The starting 0 keeps the total a number.
  const sum = [...start].reduce((total, digit, index) => {
    // The index counts from 0, so the second, fourth, sixth and eighth digits are doubled.
    const value = Number(digit) * (index % 2 === 1 ? 2 : 1);
    // Taking 9 away equals adding the two digits of the double: 5 becomes 10, which counts as 1.
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  // A sum of 3 needs 7 more, so 00001001 becomes 000010017. The outer remainder is for sums that
  // are already a multiple of ten: 00001014 adds up to 10 and gets 0, where 10 - 0 alone would add
  // two digits.
  return `${start}${(10 - (sum % 10)) % 10}`;
}

/**
 * The companies seeded for the personas are looked up here by siren without a check, so removing
 * or renumbering one of theirs breaks the building of that state. The entries that no persona uses
 * are there to be searched for and chosen. The generated ones start with 00001 and the written
 * ones with 00000, so the two groups can't collide.
 */
export const COMPANY_REGISTER: RegisteredCompany[] = [
  {
    ...SOLE_TRADER,
    siren: '000000018',
    name: 'Camille Arnaud Graphisme',
    street: '4 rue des Essais',
    postalCode: '29000',
    city: 'Quimper',
    activityCode: '7410Z',
    activityLabel: 'Activités spécialisées de design',
    activityStartDate: '2021-03-01',
    isMicroEntreprise: true,
  },
  {
    ...ACCEPTED,
    siren: '000000026',
    name: 'Menuiserie Besson',
    street: '12 chemin du Rabot',
    postalCode: '38000',
    city: 'Grenoble',
    legalFormCode: '5499',
    legalFormLabel: 'Société à responsabilité limitée',
    activityCode: '4332A',
    activityLabel: 'Travaux de menuiserie bois et PVC',
    activityStartDate: '2019-09-15',
  },
  {
    ...ACCEPTED,
    siren: '000000034',
    name: 'Société Caron Conseil',
    street: '8 place de la Fiction',
    postalCode: '75011',
    city: 'Paris',
    legalFormCode: '5710',
    legalFormLabel: 'Société par actions simplifiée',
    activityCode: '7022Z',
    activityLabel: 'Conseil pour les affaires et autres conseils de gestion',
    activityStartDate: '2020-01-06',
  },
  {
    ...SOLE_TRADER,
    siren: '000000042',
    name: 'Thomas Dufour Plomberie',
    street: '27 avenue du Modèle',
    postalCode: '13006',
    city: 'Marseille',
    activityCode: '4322A',
    activityLabel: 'Travaux d’installation d’eau et de gaz',
    activityStartDate: '2022-05-02',
    isMicroEntreprise: true,
  },
  {
    ...ACCEPTED,
    siren: '000000059',
    name: 'Atelier Étienne',
    street: '3 quai des Exemples',
    postalCode: '69002',
    city: 'Lyon',
    legalFormCode: '5498',
    legalFormLabel: 'SARL unipersonnelle',
    activityCode: '1413Z',
    activityLabel: 'Fabrication de vêtements de dessus',
    activityStartDate: '2018-11-20',
  },
  {
    ...ACCEPTED,
    siren: '000000067',
    name: 'Ferrand Transports',
    street: '60 route de Nulle Part',
    postalCode: '45000',
    city: 'Orléans',
    legalFormCode: '5710',
    legalFormLabel: 'Société par actions simplifiée',
    activityCode: '4941B',
    activityLabel: 'Transports routiers de fret de proximité',
    activityStartDate: '2017-04-10',
  },
  {
    ...ACCEPTED,
    siren: '000000075',
    name: 'Société civile des Marronniers',
    street: '1 impasse des Marronniers',
    postalCode: '37000',
    city: 'Tours',
    legalFormCode: '6540',
    legalFormLabel: 'Société civile immobilière',
    activityCode: '6820B',
    activityLabel: 'Location de terrains et d’autres biens immobiliers',
    activityStartDate: '2016-02-01',
  },
  {
    ...ACCEPTED,
    siren: '000000083',
    name: 'Association des Amis du Test',
    street: '5 rue du Banc',
    postalCode: '22000',
    city: 'Saint-Brieuc',
    legalFormCode: '9220',
    legalFormLabel: 'Association déclarée',
    activityCode: '9499Z',
    activityLabel: 'Autres organisations fonctionnant par adhésion volontaire',
    activityStartDate: '2015-06-12',
    isLegalFormValid: false,
  },
  {
    ...SOLE_TRADER,
    siren: '000000091',
    street: '9 rue Discrète',
    postalCode: '35000',
    city: 'Rennes',
    activityCode: '9602A',
    activityLabel: 'Coiffure',
    activityStartDate: '2023-01-09',
    diffusible: false,
  },
  {
    ...SOLE_TRADER,
    siren: '000000109',
    name: 'Nora Lemaire Fleurs',
    street: '14 rue des Pivoines',
    postalCode: '44000',
    city: 'Nantes',
    activityCode: '4776Z',
    activityLabel: 'Commerce de détail de fleurs et plantes',
    activityStartDate: '2022-03-21',
    isMicroEntreprise: true,
  },
  {
    ...SOLE_TRADER,
    siren: '000000117',
    name: 'Rose Moreau Photographie',
    street: '6 rue de l’Objectif',
    postalCode: '33000',
    city: 'Bordeaux',
    activityCode: '7420Z',
    activityLabel: 'Activités photographiques',
    activityStartDate: '2023-09-04',
  },
  {
    ...ACCEPTED,
    siren: '000000125',
    name: 'Nicolas Toitures',
    street: '31 rue de l’Ardoise',
    postalCode: '49000',
    city: 'Angers',
    legalFormCode: '5499',
    legalFormLabel: 'Société à responsabilité limitée',
    activityCode: '4391B',
    activityLabel: 'Travaux de couverture par éléments',
    activityStartDate: '2021-10-11',
  },
  {
    ...ACCEPTED,
    siren: '000000133',
    name: 'Céramiques Noël',
    street: '2 place du Four',
    postalCode: '64000',
    city: 'Pau',
    legalFormCode: '3120',
    legalFormLabel: 'Société commerciale étrangère immatriculée au RCS',
    activityCode: '2341Z',
    activityLabel: 'Fabrication d’articles céramiques à usage domestique',
    activityStartDate: '2020-06-15',
  },
  {
    ...ACCEPTED,
    siren: '000000141',
    name: 'Société des Vergers de l’Île',
    street: '7 chemin des Pommiers',
    postalCode: '17000',
    city: 'La Rochelle',
    legalFormCode: '6598',
    legalFormLabel: 'Exploitation agricole à responsabilité limitée',
    activityCode: '0124Z',
    activityLabel: 'Culture de fruits à pépins et à noyau',
    activityStartDate: '2014-03-03',
  },
  {
    ...SOLE_TRADER,
    siren: '000000158',
    street: '11 rue Anonyme',
    postalCode: '35000',
    city: 'Rennes',
    activityCode: '9609Z',
    activityLabel: 'Autres services personnels',
    activityStartDate: '2022-11-07',
  },
  {
    ...ACCEPTED,
    siren: '000000166',
    name: 'Cabinet Discret',
    street: '18 rue du Rideau',
    postalCode: '59000',
    city: 'Lille',
    legalFormCode: '5710',
    legalFormLabel: 'Société par actions simplifiée',
    activityCode: '6920Z',
    activityLabel: 'Activités comptables',
    activityStartDate: '2019-01-14',
    diffusible: false,
  },
  {
    ...ACCEPTED,
    siren: '000000174',
    name: 'Association Discrète',
    street: '20 rue du Rideau',
    postalCode: '59000',
    city: 'Lille',
    legalFormCode: '9220',
    legalFormLabel: 'Association déclarée',
    activityCode: '9499Z',
    activityLabel: 'Autres organisations fonctionnant par adhésion volontaire',
    activityStartDate: '2018-05-28',
    diffusible: false,
    isLegalFormValid: false,
  },
  {
    ...ACCEPTED,
    siren: '000000729',
    name: 'Rolland Ébénistes',
    street: '15 rue du Copeau',
    postalCode: '21000',
    city: 'Dijon',
    legalFormCode: '5499',
    legalFormLabel: 'Société à responsabilité limitée',
    activityCode: '3109B',
    activityLabel: 'Fabrication d’autres meubles',
    activityStartDate: '2024-01-08',
  },
  // More than one search gives.
  ...Array.from({ length: 105 }, (_, index) => ({
    ...ACCEPTED,
    siren: completeSiren(`00001${String(index + 1).padStart(3, '0')}`),
    name: `Boulangerie Exemple ${index + 1}`,
    street: `${index + 1} rue du Fournil`,
    postalCode: '31000',
    city: 'Toulouse',
    legalFormCode: '5499',
    legalFormLabel: 'Société à responsabilité limitée',
    activityCode: '1071C',
    activityLabel: 'Boulangerie et boulangerie-pâtisserie',
    activityStartDate: '2020-02-03',
  })),
];

/**
 * Compares the whole text, leading zeros included: 000000018 is found, 18 is not. An unknown siren
 * gives undefined, and chooseCompany then falls back on what the application sent.
 */
export const findInRegister = (siren: string) => COMPANY_REGISTER.find((company) => company.siren === siren);

/** For searches that are blind to case and accents. */
export const toPlainLetters = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

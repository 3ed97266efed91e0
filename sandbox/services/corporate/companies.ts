/*
 * Holds the companies of the sandbox and the rules for changing them. The state is built from the
 * personas and the register and keyed by the company's id, which is also the owner's corporateId.
 * Other modules get a company through findCompany and change the object itself, so a change is
 * seen by whoever asks next. Steps should go through setStep and offers through subscribe, as
 * these keep the overall status and the current offer in line.
 */
import { type User, users } from '../../personas';
import { refuse } from '../../refuse';
import { daysAgo, defineState } from '../../world';
import { findInRegister, type RegisteredCompany } from './companyRegister';
import { findOffer, type Offer } from './offers';

export const STEP_STATUSES = [
  'disabled',
  'todo',
  'in_progress',
  'under_review',
  'additional_information_requested',
  'done',
  'refused',
] as const;
/**
 * Derived from the list above, so a status added there is allowed here too.
 */
export type StepStatus = (typeof STEP_STATUSES)[number];

/** The company as the company service sends it. */
interface CompanyRecord {
  id: string;
  requester: Record<string, unknown>;
  beneficialOwners?: unknown[];
  deliveryAddress?: Record<string, string | undefined>;
  isDeclaredExisting?: boolean;
  statuses: Record<string, string>;
  featureFlipping: { features: string[] };
  features: Record<string, boolean>;
  /**
   * Oldest first and never empty: both ways of making a company put one in, and the last one
   * counts as current.
   */
  subscriptions: { offerId: string; startedAt: string }[];
  checksWallet?: { status: string };
  subBankId?: string;
  createdAt: string;
  globalStatusValidatedAt?: string;
  /** Missing until the user has chosen the company. */
  information?: Record<string, unknown>;
}

/**
 * Only the record is sent as the company; the rest is kept beside it and answered by routes of its
 * own.
 */
export interface Company {
  record: CompanyRecord;
  globalStatus: 'VALIDATED' | 'REFUSED' | 'PARTIAL';
  /** The steps on the way to an account. */
  steps: { company: StepStatus; activity: StepStatus; identity: StepStatus; card: StepStatus };
  /** What the user is told to do next; without it, what the steps ask for. */
  nextAction?: string;
  tdae: StepStatus;
  paymentMethodIds: string[];
}

/**
 * Turns the flat register entry into the shape of the record: street, postalCode and city move
 * into an address, with postalCode renamed zipCode. The two flags diffusible and isLegalFormValid
 * are taken out and don't reach the record.
 */
export function describeInformation(company: RegisteredCompany): Record<string, unknown> {
  const { street, postalCode, city, diffusible, isLegalFormValid, ...information } = company;
  return { ...information, address: { street, zipCode: postalCode, city, country: 'FRANCE' } };
}

/**
 * A persona must exist for the name, as "sacha" is looked up as "user-sacha". Without one this
 * gives undefined, and building the company fails as soon as it reads the owner.
 */
function findOwner(name: string): User {
  return users().find(({ id }) => id === `user-${name}`)!;
}

/** A company that has been a customer for a while, with an open account. */
function seedCompany(owner: User, siren: string, offerId: string): Company {
  // The owner must already have a corporateId and the siren must be in the register. All objects
  // and lists are made anew on each call, so changing one company leaves the others alone.
  return {
    record: {
      id: owner.corporateId!,
      requester: {
        firstName: owner.firstname,
        lastName: owner.lastname,
        isUniqueOwner: true,
        isFRPerson: true,
        isUSPerson: false,
        hasOtherFiscalResidences: false,
        birthplace: { countryCode: 'FRA', zipCode: '29000', cityName: 'Quimper' },
        identity: { birthDate: '1988-04-12' },
      },
      beneficialOwners: [],
      statuses: { kycMatchLegalRepresentative: 'VALIDATED' },
      featureFlipping: { features: ['APP_VERSION_NUMBER_VISIBLE'] },
      features: { isUrssafTDAEEligible: false },
      subscriptions: [{ offerId, startedAt: daysAgo(400) }],
      checksWallet: { status: 'RESET' },
      subBankId: '1',
      createdAt: daysAgo(410),
      globalStatusValidatedAt: daysAgo(400),
      information: describeInformation(findInRegister(siren)!),
    },
    globalStatus: 'VALIDATED',
    steps: { company: 'done', activity: 'done', identity: 'done', card: 'done' },
    tdae: 'disabled',
    paymentMethodIds: [],
  };
}

/** What a company is before its owner has told anything of it. */
export function newCompany(owner: User, offerId = 'offer-tools'): Company {
  return {
    record: {
      id: owner.corporateId!,
      requester: { firstName: owner.firstname, lastName: owner.lastname },
      statuses: {},
      featureFlipping: { features: [] },
      features: {},
      subscriptions: [{ offerId, startedAt: daysAgo(0) }],
      createdAt: daysAgo(0),
    },
    globalStatus: 'PARTIAL',
    steps: { company: 'todo', activity: 'todo', identity: 'todo', card: 'todo' },
    tdae: 'disabled',
    paymentMethodIds: [],
  };
}

export const companies = defineState('companies', (): Record<string, Company> => {
  const sacha = seedCompany(findOwner('sacha'), '000000026', 'offer-basic');
  const elise = seedCompany(findOwner('elise'), '000000034', 'offer-basic');
  for (const { record } of [sacha, elise]) record.featureFlipping.features.push('SCA');

  // Their dates of birth are as complete as whoever named the partners made them.
  sacha.record.requester.isUniqueOwner = false;
  sacha.record.beneficialOwners = [
    { firstName: 'Sacha', lastName: 'Besson', birthdate: '1988-04-12' },
    { firstName: 'Lucie', lastName: 'Besson', birthdate: '1990' },
    { firstName: 'Marc', lastName: 'Thévenin' },
  ];

  const thomas = seedCompany(findOwner('thomas'), '000000042', 'offer-extended');
  thomas.record.features.isUrssafTDAEEligible = true;
  thomas.record.checksWallet = { status: 'VALIDATED' };
  thomas.tdae = 'todo';

  const rose = seedCompany(findOwner('rose'), '000000117', 'offer-basic');
  // Spreading the old steps keeps company and activity done. The lifecycle therefore asks for the
  // identity next, and for the card after it.
  Object.assign(rose, { globalStatus: 'PARTIAL', steps: { ...rose.steps, identity: 'todo', card: 'todo' } });
  const yann = seedCompany(findOwner('yann'), '000000125', 'offer-basic');
  Object.assign(yann, {
    globalStatus: 'REFUSED',
    steps: { ...yann.steps, identity: 'refused', card: 'disabled' },
  });

  const agathe = newCompany(findOwner('agathe'), 'offer-basic');
  // The company is chosen but every step is still to do, so the lifecycle starts at "company".
  agathe.record.information = describeInformation(findInRegister('000000729')!);
  agathe.record.subBankId = '1';
  agathe.record.beneficialOwners = [{ firstName: 'Bruno', lastName: 'Rolland' }];

  const others = [
    agathe,
    seedCompany(findOwner('camille'), '000000018', 'offer-basic'),
    seedCompany(findOwner('ines'), '000000059', 'offer-tools-only'),
    seedCompany(findOwner('karim'), '000000067', 'offer-former'),
    newCompany(findOwner('jade')),
    newCompany(findOwner('lina')),
    newCompany(findOwner('paul')),
    newCompany(findOwner('anna'), 'offer-tools-only'),
    seedCompany(findOwner('hugo'), '000000075', 'offer-tools-only'),
    seedCompany(findOwner('nora'), '000000109', 'offer-tools'),
    rose,
    yann,
  ];
  // The id is the key: of two companies with the same id, only the later one would remain.
  return Object.fromEntries([sacha, elise, thomas, ...others].map((company) => [company.record.id, company]));
});

export function findCompany(corporateId: string): Company {
  return companies()[corporateId] ?? refuse(404, 'corporate_not_found', corporateId);
}

/** Once the last step is done the company is validated, and its card can be used. */
export function setStep(company: Company, step: keyof Company['steps'], status: StepStatus): void {
  company.steps[step] = status;
  // With identity and card left to do, finishing the identity changes nothing here; finishing the
  // card makes all four done and validates the company. Putting a step back later doesn't take the
  // validation away.
  if (Object.values(company.steps).every((each) => each === 'done')) company.globalStatus = 'VALIDATED';
}

/** The offer subscribed to last. */
export function currentOffer({ record }: Company): Offer {
  return findOffer(record.subscriptions.at(-1)!.offerId);
}

export function subscribe({ record }: Company, offerId: string): void {
  // The offer is looked up before anything is pushed, so a look-up that throws leaves the
  // subscriptions unchanged. Earlier ones stay in the list.
  record.subscriptions.push({ offerId: findOffer(offerId).id, startedAt: daysAgo(0) });
}

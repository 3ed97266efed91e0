/*
 * Checks which page `getNextStep` sends a customer to, in three editions of the application. The
 * module is loaded once per edition with settings of its own; each row then changes one finished
 * customer a little and names the page expected, or undefined when nothing is left to do. Several
 * rows lack more than one thing, and so fix the order of the checks too.
 */
import type { SigninSituation } from '@/business/user/getNextStep';

/**
 * Only a type, so it loads nothing; the module must not be loaded before its settings are
 * replaced.
 */
type Module = typeof import('@/business/user/getNextStep');

function getNextStepIn(edition: string): Module['getNextStep'] {
  let module: Module | undefined;
  // Gives each edition a module registry of its own; otherwise the second `require` would return
  // the module with the first edition's settings.
  jest.isolateModules(() => {
    // `doMock`, unlike `jest.mock`, is not hoisted, so it can use `edition`; it has to come before
    // the `require`.
    jest.doMock('@/settings', () => ({ SETTINGS: { BRAND: edition } }));
    module = require('@/business/user/getNextStep');
  });
  return module!.getNextStep;
}

const editions = Object.fromEntries(['zelto', 'keldra', 'ombrel'].map((name) => [name, getNextStepIn(name)]));

/**
 * Not enrolled, which is why the row without a change expects 'ENROLLMENT_START'.
 */
const USER = { emailVerified: true, phoneNumber: '+33639980001' };
const COMPANY = { siren: '000000018', subBankId: '1', featureFlipping: { features: ['SCA'] } };
const STEPS = { company: 'done', identity: 'done', card: 'done' };
const TOOLS_ALONE = { offerType: 'STRICTLY_MANAGEMENT_TOOLS' };
const ENROLLED = { ...USER, isEnrolled: true };

/** Merged into a customer who has done all there is to do, but for the approvals. */
type Change = {
  user?: object;
  /**
   * Null stands for a user without a company; left out, `COMPANY` stays.
   */
  corporate?: object | null;
  steps?: object;
  corporateOffer?: object;
  accounts?: object[];
  paymentMethodIds?: string[];
};

// A title, the change, the page and the edition, 'zelto' unless given. The first row lacks a phone
// number as well, yet expects the address to be verified: that comes first. The second shows the
// number coming before the company.
test.each<[string, Change, string | undefined, string?]>([
  ['an address that is not verified', { user: { emailVerified: false } }, 'MODAL_SIGN_UP_VALIDATE'],
  [
    'no phone number, nor a company',
    { user: { emailVerified: true }, corporate: null },
    'PHONE_NUMBER_VERIFICATION',
  ],
  ['an empty phone number counts', { user: { ...ENROLLED, phoneNumber: '' } }, 'MODAL_CONNECTION_REQUEST'],
  ['a phone to enrol', {}, 'ENROLLMENT_START'],
  ['not in the bank editions', {}, undefined, 'ombrel'],
  ['not before the card is ordered', { steps: { ...STEPS, card: 'todo' } }, undefined],
  ['a sign-in to approve, in every edition', { user: ENROLLED }, 'MODAL_CONNECTION_REQUEST', 'keldra'],
  ['approved', { user: { ...ENROLLED, hasCompletedSCA: true } }, undefined],
  ['a new user without a company', { corporate: null }, 'ONBOARDING_CORPORATE'],
  ['the same with regional banks', { corporate: null }, 'SUBBANK_VALIDATION', 'keldra'],
  [
    'the tools alone need no regional bank',
    { corporate: { siren: '1' }, corporateOffer: TOOLS_ALONE, accounts: [{ source: 'internal' }] },
    'ONBOARDING_AGGREGATION',
    'keldra',
  ],
  [
    'a company that is not chosen yet',
    { corporate: { ...COMPANY, siren: '' } },
    'ONBOARDING_CORPORATE',
    'keldra',
  ],
  [
    'the tools alone, not paid for',
    { corporateOffer: TOOLS_ALONE, accounts: [{ source: 'external' }] },
    'ONBOARDING_SEPA',
    'ombrel',
  ],
  [
    'the tools alone, paid for',
    { corporateOffer: TOOLS_ALONE, accounts: [{ source: 'external' }], paymentMethodIds: ['1'] },
    undefined,
    'ombrel',
  ],
])('%s', (_case, { steps = STEPS, ...change }, expected, edition = 'zelto') => {
  // The spread replaces whole members and merges nothing inside them, so a row that changes one
  // field must repeat the others, as `{ ...COMPANY, siren: '' }` does. `steps` is taken out
  // because it lies deeper, under `lifecycle`.
  const situation = { user: USER, corporate: COMPANY, lifecycle: { KYCStepStatus: steps }, ...change };
  expect(editions[edition](situation as SigninSituation)).toBe(expected);
});

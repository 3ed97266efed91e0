/**
 * Checks which text a key gives in each edition, since an edition can reword a text with a
 * `%brand%` suffix. The text module settles its edition while it loads, so `loadEdition` sets the
 * brand and loads a new copy for each one. The table of cases runs on a small made-up catalogue,
 * where each rule can be seen alone. The last two tests load the real catalogue, for keys
 * completed at run time and for the typing of keys.
 */
type I18nModule = typeof import('./I18n');
/** Without the typed keys, which are those of the real catalogue. */
type LookUp = (key: string | string[], options?: object) => unknown;

/**
 * The order counts: a case with three texts lists them in this order, and `indexOf(brand)` picks
 * the one to expect.
 */
const EDITIONS = ['zelto', 'keldra', 'ombrel'] as const;

/**
 * A suffix may mark a whole list or one element. For `offer.keyPoints.2`, Keldra tries
 * `offer.keyPoints.2%keldra%`, then `offer.keyPoints%keldra%.2`, which exists here;
 * `offer.sellingPoints.1` finds `1%ombrel%` at the first try in Ombrel.
 */
const FIXTURE = {
  headers: {
    home: 'Bonjour',
    home_night: 'Bonsoir',
    'home%keldra%': 'Salut',
    card: 'Carte {{internalBankName}}',
    mail: 'Écrivez à {{supportEmail}}',
    services_one: '{{count}} service ',
    services_other: '{{count}} services ',
  },
  terms: {
    part4: '',
    'part4%keldra%': 'Tarifs K',
    'part4%ombrel%': 'Tarifs O',
    'part5%keldra%': 'Fragment K',
    'part5%ombrel%': '',
  },
  offer: {
    keyPoints: ['un', 'deux', 'trois'],
    'keyPoints%keldra%': ['un K', 'deux K', 'trois K de {{internalBankName}}'],
    sellingPoints: { '1': 'premier', '1%ombrel%': 'premier O' },
  },
  identity: {
    todo: 'Votre identité, {{name}}, chez {{internalBankName}}',
    in_progress: '$t(identity.todo)',
  },
};

function loadEdition(brand: string, catalogue?: object): I18nModule {
  // Without this, `require` would return the copy already loaded, still bound to the previous
  // brand.
  jest.resetModules();
  process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify({ BRAND: brand });
  // `doMock` isn't hoisted as `mock` is, so it can take its catalogue from the argument. A reset
  // of the modules keeps the mocks registered, hence `dontMock` to get the real catalogue back
  // after the cases.
  if (catalogue) jest.doMock('./catalogue', () => catalogue);
  else jest.dontMock('./catalogue');
  // An `import` at the top would run before the brand is set.
  return require('./I18n');
}

afterAll(() => {
  delete process.env.EXPO_PUBLIC_SETTINGS;
});

/**
 * The texts are `unknown` because `returnObjects` gives a list.
 */
type Case = [key: string | string[], options: object | undefined, ...texts: unknown[]];

/** One text when it is the same in the three editions, else those of Zelto, Keldra and Ombrel. */
const CASES: Case[] = [
  // The edition's own wording, even empty, goes before the common one.
  ['terms.part4', undefined, '', 'Tarifs K', 'Tarifs O'],
  ['terms.part5', undefined, 'terms.part5', 'Fragment K', ''],
  ['terms.part5', { defaultValue: '' }, '', 'Fragment K', ''],
  ['offer.keyPoints.2', undefined, 'trois', 'trois K de Strado', 'trois'],
  ['offer.sellingPoints.1', undefined, 'premier', 'premier', 'premier O'],
  [
    'offer.keyPoints',
    { returnObjects: true },
    ['un', 'deux', 'trois'],
    ['un K', 'deux K', 'trois K de Strado'],
    ['un', 'deux', 'trois'],
  ],
  [['headers.card', 'terms.part4'], undefined, 'Carte Zelto', 'Carte Strado', 'Carte Lumeno'],
  [['terms.part5', 'headers.home'], undefined, 'Bonjour', 'Fragment K', ''],
  // The edition's wording in any form goes before every common form.
  ['headers.home', { context: 'night' }, 'Bonsoir', 'Salut', 'Bonsoir'],
  // French has one singular, for 0 and 1, and one plural, for a million too.
  ['headers.services', { count: 0 }, '0 service '],
  ['headers.services', { count: 1 }, '1 service '],
  ['headers.services', { count: 2 }, '2 services '],
  ['headers.services', { count: 1_000_000 }, '1000000 services '],
  // Variables.
  ['headers.card', { internalBankName: 'Autre' }, 'Carte Autre'],
  [
    'headers.mail',
    undefined,
    'Écrivez à support@zelto.example',
    'Écrivez à support@strado.example',
    'Écrivez à support@lumeno.example',
  ],
  [
    'identity.in_progress',
    { name: '<b>$t(headers.home) {{internalBankName}} & $1</b>', internalBankName: 'B' },
    'Votre identité, <b>$t(headers.home) {{internalBankName}} & $1</b>, chez B',
  ],
  // What leads to no text comes back as it was written.
  ['errors.back.unheard_of', undefined, 'errors.back.unheard_of'],
  ['errors.back.unheard_of', { defaultValue: '' }, ''],
  ['offer', undefined, 'offer'],
  ['Refus {{name}} $t(headers.home)', { name: 'x' }, 'Refus {{name}} $t(headers.home)'],
  ['common:headers.home', undefined, 'common:headers.home'],
  ['constructor', undefined, 'constructor'],
  ['', undefined, ''],
];

describe.each(EDITIONS)('texts of the %s edition', (brand) => {
  let t: LookUp;
  // One load serves all the cases of an edition, as they only read texts.
  beforeAll(() => {
    t = loadEdition(brand, FIXTURE).t as LookUp;
  });

  test.each(CASES)('%j with %j', (key, options, ...texts) => {
    // `toEqual` compares lists by their content. For `terms.part4`, Ombrel has index 2 and expects
    // "Tarifs O"; an empty expected text still counts as one.
    expect(t(key, options)).toEqual(texts.length === 1 ? texts[0] : texts[EDITIONS.indexOf(brand)]);
  });
});

test('a key completed at run time falls back on a known text', () => {
  const { translateOr, hasText } = loadEdition('keldra');
  expect(translateOr('errors.back.wrong_card_number', 'errors.title')).toBe(
    'Le numéro de carte est incorrect',
  );
  // The second call names a group, not a text, and must fall back just as an unknown key does.
  expect(translateOr('errors.back.unheard_of', 'errors.title')).toBe('Une erreur est survenue');
  expect(translateOr('errors', 'errors.title')).toBe('Une erreur est survenue');
  expect(['errors.title', 'common.bankOrganization', 'errors', 'unheard_of'].map(hasText)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('the catalogue is typed: only its keys compile', () => {
  const { t } = loadEdition('ombrel');
  expect(t('common.bankOrganization')).toBe('Parvex');
  expect(t('layout.tabbar.services', { count: 2 })).toBe('Services');
  // @ts-expect-error A misspelt key.
  expect(t('common.clsoe')).toBe('common.clsoe');
});

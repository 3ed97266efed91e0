/*
 * Walks through the services in each of three editions, opens the details where a screen has them,
 * and looks in the drawn tree for texts that were never filled in. Every run mocks the settings
 * first and only then requires the library, the navigators and the navigation reference, since all
 * of them have to come from the same fresh set of modules. One drawn application then serves the
 * whole loop.
 */
import type { servicesRoutes } from './routes';

/**
 * The first name is a screen inside SERVICES_ROOT, the second the modal that its button has to
 * open. Without a second name no button is pressed, and the screen itself must be open.
 */
const SCREENS: [keyof typeof servicesRoutes, string?][] = [
  ['SERVICES_MAIN'],
  ['SERVICES_ZETTLE', 'MODAL_SERVICES_OFFER_DETAILS'],
  ['SERVICES_AFFACTURAGE', 'AFFACTURAGE_DETAILS'],
  ['SERVICES_MANSA', 'MANSA_DETAILS'],
  ['SERVICES_CCPM', 'MODAL_SERVICES_OFFER_DETAILS'],
  ['SIMPLIS_DECADE_GUARANTEE', 'SIMPLIS_OFFER_DETAILS'],
  ['SIMPLIS_HEALTHCARE', 'SIMPLIS_OFFER_DETAILS'],
  ['SIMPLIS_MULTIRISK', 'SIMPLIS_OFFER_DETAILS'],
  ['SIMPLIS_PREVOYANCE', 'SIMPLIS_OFFER_DETAILS'],
  ['SIMPLIS_PROFESSIONAL_RESPONSABILTY', 'SIMPLIS_OFFER_DETAILS'],
  ['FINANCING'],
  ['OTHER_SERVICES_OMBREL'],
  ['WEBSITE_CREATION', 'MODAL_SERVICES_OFFER_DETAILS'],
  ['DIGITAL_VISIBILITY', 'MODAL_SERVICES_OFFER_DETAILS'],
  ['SERVICES_INSURANCES'],
  ['SERVICES_LEGAL'],
];
const LOAN = {
  zelto: 'Prêt professionnel',
  keldra: 'Facilité de trésorerie',
  ombrel: 'Facilité de trésorerie',
};

// The edition is chosen while modules load, so each gets an application of its own.
test.each(['zelto', 'keldra', 'ombrel'] as const)('every service has all its texts in %s', (edition) => {
  // What still slides when the test ends would go on without its modules.
  jest.useFakeTimers();
  // The library reads this as it loads and would otherwise register an `afterEach`, which Jest
  // refuses inside a running test. That is why `cleanup` is called by hand at the end.
  process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';
  jest.resetModules();
  // Unlike `jest.mock`, this isn't hoisted, so it can use `edition`. It affects only what is
  // required after it.
  jest.doMock('@/settings', () => ({ SETTINGS: { BRAND: edition } }));
  const library: typeof import('@testing-library/react-native') = require('@testing-library/react-native');
  const { act, cleanup, fireEvent } = library;
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const { openScreens, showNavigators } = require('@/testing/showNavigators');
  const { navigationRef } = require('@/core/navigation/navigationRef');

  showNavigators();
  // Taken after the drawing, because the library replaces `screen` at each render. An earlier copy
  // would have nothing to search.
  const { screen } = library;
  for (const [name, details] of SCREENS) {
    act(() => navigationRef.navigate('SERVICES_ROOT', { screen: name }));
    if (details) fireEvent.press(screen.getByRole('button', { name: 'En savoir plus' }));
    expect(openScreens()).toContain(details ?? name);
    const drawn = JSON.stringify(screen.toJSON());
    expect(drawn).not.toMatch(/screens\.|\{\{/);
    if (name === 'SERVICES_MANSA') expect(drawn).toContain(LOAN[edition]);
  }
  cleanup();
});

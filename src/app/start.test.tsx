import { featureRoutes } from './featureRoutes';

/** What has run so far, of the screens and of the code around them. */
const loadedScreens = () =>
  Object.keys(require.cache).filter((file) =>
    /[\\/]src[\\/].*[\\/](screens|updates)[\\/].*\.tsx$/.test(file),
  );

test('when the first screen shows, no other one has run', () => {
  const ofFirstScreen: string[] = [];
  const landing = featureRoutes.APP_LANDING;
  const { load } = landing;
  landing.load = () => {
    const before = loadedScreens();
    const Screen = load!();
    ofFirstScreen.push(...loadedScreens().filter((file) => !before.includes(file)));
    return Screen;
  };

  // Only now, as the navigators take the records as they find them.
  require('@/testing/showNavigators').showNavigators();
  expect(ofFirstScreen).not.toEqual([]);
  expect(loadedScreens()).toEqual(ofFirstScreen);
});

// Has both native projects start the root component by its name (src/platform/launch); Expo's own is "main".
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const EXPO_NAME = '"main"';

const rename = (before, name) => (config) => {
  const { contents } = config.modResults;
  if (!contents.includes(before + EXPO_NAME))
    throw new Error(`The native project has no ${before}${EXPO_NAME}.`);
  config.modResults.contents = contents.replace(before + EXPO_NAME, `${before}"${name}"`);
  return config;
};

module.exports = (config, name) =>
  withAppDelegate(
    withMainActivity(config, rename('getMainComponentName(): String = ', name)),
    rename('withModuleName: ', name),
  );

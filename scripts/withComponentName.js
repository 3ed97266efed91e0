// Has both native projects start the root component by its name (src/platform/launch); Expo's own is "main".
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const { replaceCode } = require('./replaceCode');

const rename = (before, name) => (project) => replaceCode(project, `${before}"main"`, `${before}"${name}"`);

module.exports = (config, name) =>
  withAppDelegate(
    withMainActivity(config, rename('getMainComponentName(): String = ', name)),
    rename('withModuleName: ', name),
  );

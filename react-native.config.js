// Which packages with native code go into the builds; all do that are not named here.
const { firebasePlatforms, readBuildSettings } = require('./scripts/buildSettings');

const linked = firebasePlatforms(readBuildSettings(process.env));
const leftOut = ['android', 'ios'].filter((platform) => !linked.includes(platform));
const platforms = Object.fromEntries(leftOut.map((platform) => [platform, null]));

module.exports = {
  dependencies: {
    '@react-native-firebase/app': { platforms },
    '@react-native-firebase/analytics': { platforms },
  },
};

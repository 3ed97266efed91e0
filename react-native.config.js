// Which packages with native code go into the builds; all do that are not named here.
const { hasFirebase, readBuildSettings } = require('./scripts/buildSettings');

// Firebase ends an iPhone's build that lacks Google's file.
const WITHOUT_IOS = { platforms: { ios: null } };

module.exports = {
  dependencies: hasFirebase(readBuildSettings(process.env))
    ? {}
    : { '@react-native-firebase/app': WITHOUT_IOS, '@react-native-firebase/analytics': WITHOUT_IOS },
};

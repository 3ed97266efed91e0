// From Android 16 on, tablets held sideways ignore that the application is for an upright screen: all would be several
// times too large, and the sign-in's button out of reach. Builds for Android 17 can't refuse that any more.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const NAME = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.property = [{ $: { 'android:name': NAME, 'android:value': 'true' } }];
    return project;
  });

const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');
const { readBuildSettings, requireAddresses } = require('./scripts/buildSettings');

const settings = readBuildSettings(process.env);
requireAddresses(settings);
// src/settings.ts reads this one value, which Expo writes into the bundle.
process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(settings);
// A constant of its own, so that the bundler drops the gallery from the builds without it.
process.env.EXPO_PUBLIC_GALLERY = String(settings.ENABLE_GALLERY === 'true');

const config = getDefaultConfig(__dirname);
// Metro caches compiled files by their source alone, and one edition's bundle would take another's settings.
config.cacheVersion = createHash('sha1').update(process.env.EXPO_PUBLIC_SETTINGS).digest('hex');
// A module runs when it is first used, not when it is named at the top of another: the start needs few of them.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};
// One letter beyond Latin-1 in a licence's comment would make browsers read the whole script at two bytes a letter.
config.transformer.minifierConfig.output.comments = false;

module.exports = config;

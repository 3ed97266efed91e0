/** Packages that ship code which Node.js cannot run as it stands. */
const COMPILED = [
  '(jest-)?react-native.*',
  '@react-native.*',
  '@react-navigation/.*',
  'expo.*',
  '@expo.*',
  'immer',
  '@reduxjs/toolkit',
  'react-redux',
  'redux',
  'reselect',
  'redux-thunk',
  'yoga-layout',
].join('|');

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFilesAfterEnv: ['./jest.setup.js'],
  transformIgnorePatterns: [`/node_modules/(?!(${COMPILED})/)`],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@assets/(.*)$': '<rootDir>/assets/$1',
    // Tests call a real sandbox: outside a phone and a browser only this build of axios has a transport.
    '^axios$': 'axios/dist/node/axios.cjs',
  },
  // Many tests start a sandbox of their own, which takes its time on a busy machine.
  testTimeout: 40_000,
  // Each has a sandbox beside it, and many watch the clock.
  maxWorkers: '50%',
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
};

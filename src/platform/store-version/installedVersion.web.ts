export { version as installedVersion } from '@assets/version.json';

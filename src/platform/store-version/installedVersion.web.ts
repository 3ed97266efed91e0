export { version as installedVersion } from '../../../package.json';

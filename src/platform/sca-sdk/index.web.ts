export { standIn as scaSdk } from './standIn';

export { standIn as helpCentre } from './standIn';

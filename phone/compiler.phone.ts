/*
 * Fails when the compiler refuses the bundle built for this platform.
 */
import { compileBundle } from './bundles';
import { onPhones } from './onPhones';

onPhones('the phones’ own compiler takes the application', ({ platform }) => compileBundle(platform));

import { useId } from 'react';

/**
 * Ties a bar above an iPhone's keyboard to its field. The phone uses a field's view again for the next one, and takes no
 * notice of an id that this view had before: the bar would be missing.
 */
export const useKeyboardBarId = (name: string) => `${name}${useId()}`;

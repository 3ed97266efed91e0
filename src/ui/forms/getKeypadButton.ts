import type { ReturnKeyTypeOptions } from 'react-native';
import { t } from '@/core/texts/I18n';

/**
 * iPhones lay a bar with a button above the keypads, which have no return key; by themselves they label it in English.
 * Every field needs it, even one that is never given a keypad: the phone uses its view again for the next field.
 */
export const getKeypadButton = (returnKeyType?: ReturnKeyTypeOptions) => ({
  inputAccessoryViewButtonLabel: t(returnKeyType === 'next' ? 'common.next' : 'common.validate'),
});

import type { ReactElement } from 'react';
import type { EnumAccountStatuses, EnumSliderItemVariant } from '@/business/bank/accounts/accountsConstants';

/** A card of the bank tab. Elements are constants, so that an unchanged card isn't drawn again. */
export type SliderItem = {
  /** Of a card without a text, for screen readers. */
  name?: string;
  /** Becomes the active one when the card comes to the front; some cards are no account. */
  accountId: string;
  accountName?: string;
  accountStatus?: EnumAccountStatuses | null;
  accountProviderId?: string;
  /** Formatted. */
  balance?: string;
  /** Stands in place of the balance. */
  subtitle?: ReactElement;
  /** Stands in place of all else. */
  icon?: ReactElement;
  variant: EnumSliderItemVariant;
};

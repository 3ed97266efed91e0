/*
 * Builds the entries of the create menu: an invoice, a quote and a customer, in the order they are
 * listed. Each press goes through `thenClose`, which opens the target and then calls the `close`
 * it was given. The array and its functions are new at every call, so they are no stable
 * dependencies for an effect.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { Navigation } from '@/app/routes/records';
import { useCreateDocument } from '@/business/invoice/hooks/useCreateDocument';
import { useTranslation } from '@/core/texts/I18n';
import { AddUser } from '@/ui/icons/AddUser';
import { DocumentEdit } from '@/ui/icons/DocumentEdit';
import type { IconProps } from '@/ui/icons/IconSvg';
import { NewReceipt } from '@/ui/icons/NewReceipt';

export type CreateAction = { label: string; icon: ComponentType<IconProps>; onPress: () => void };

/** What the menu offers. Each opens its screen while the menu closes. */
export function useActions(close: () => void): { actions: CreateAction[] } {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const createDocument = useCreateDocument();
  // Returns the press handler and runs nothing yet. Should `open` throw, `close` is not reached
  // and the menu is not told to close.
  const thenClose = (open: () => void) => () => {
    open();
    close();
  };
  return {
    actions: [
      {
        label: t('menu.actions.invoice'),
        icon: NewReceipt,
        onPress: thenClose(() => createDocument('INVOICE')),
      },
      {
        label: t('menu.actions.quote'),
        icon: DocumentEdit,
        onPress: thenClose(() => createDocument('ESTIMATE')),
      },
      {
        label: t('menu.actions.add_client'),
        icon: AddUser,
        onPress: thenClose(() => navigate('MODAL_ADD_EDIT_CUSTOMER')),
      },
    ],
  };
}

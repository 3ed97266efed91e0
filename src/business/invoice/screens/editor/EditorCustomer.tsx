/*
 * Shows the chosen customer as an entry with initials and address, or a button to add one. Either
 * leads to the same selection screen, and the choice is not handled here: the card follows the
 * customer in the store.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { DocumentCard } from '@/business/invoice/components/DocumentCard';
import { describeAddress } from '@/business/invoice/components/describeAddress';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { takeInitials } from '@/business/invoice/takeInitials';
import { truncate } from '@/core/format/truncate';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { AddUser } from '@/ui/icons/AddUser';
import { List } from '@/ui/list/List';

/** For whom the document is. */
export function EditorCustomer() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const customer = useEditorField('customer');
  // Keeps truncate and takeInitials supplied with a string when the customer has no name.
  const name = customer?.name ?? '';
  // No parameters are passed, so choosing for the first time and replacing a customer look the
  // same to the selection screen.
  const choose = () => navigate('INVOICE_CUSTOMER_SELECTION');
  return (
    <DocumentCard>
      {customer?.id ? (
        <List.ItemEntity
          label={truncate(name, 28)}
          desc={truncate(describeAddress(customer), 45)}
          initial={takeInitials(name)}
          onPress={choose}
        />
      ) : (
        <Buttons.Ternary
          icon={AddUser}
          iconSize={22}
          label={t('screens.addEditDocument.client.button')}
          onPress={choose}
        />
      )}
    </DocumentCard>
  );
}

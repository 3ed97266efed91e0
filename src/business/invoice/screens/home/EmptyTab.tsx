/*
 * Fills an empty tab with a picture, a helper text and a button that creates what the tab lists.
 * The document type derived from the tab decides both picture and action: with a type the button
 * creates a document, without one it opens the customer modal.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { InvoicingTour } from '@/business/home/pictures/InvoicingTour';
import { useCreateDocument } from '@/business/invoice/hooks/useCreateDocument';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Customer } from '@/ui/pictures/Customer';
import { HomePanel } from './HomePanel';
import { type EnumTab, getActiveDocumentType } from './tabs';

/**
 * Prefixes of the translation keys: ESTIMATE leads to estimate.helper and estimate.add.
 */
const GROUPS = { INVOICE: 'invoice', ESTIMATE: 'estimate', CUSTOMER: 'customer' } as const;

/** Invites to create the first of its kind. */
export function EmptyTab({ tab }: { tab: EnumTab }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const createDocument = useCreateDocument();
  const type = getActiveDocumentType(tab);
  return (
    <HomePanel picture={type ? InvoicingTour : Customer} text={t(`${GROUPS[tab]}.helper`)}>
      <Buttons.Secondary
        label={t(`${GROUPS[tab]}.add`)}
        onPress={() => (type ? createDocument(type) : navigate('MODAL_ADD_EDIT_CUSTOMER'))}
      />
    </HomePanel>
  );
}

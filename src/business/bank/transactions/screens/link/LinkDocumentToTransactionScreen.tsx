/*
 * Lets somebody choose one invoice or quote and links it to the transaction from the route. Both
 * lists are loaded here; the active tab picks one, its status filter narrows it, and
 * DocumentsContent gets the outcome with the search text and hands a choice back. The choice is
 * kept apart from tab and search, and the button at the bottom sends it. Success leaves the page,
 * while a failure only shows an alert, so the same choice can be sent again.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import {
  fetchInvoicesToLinkToTransaction,
  fetchQuotesToLinkToTransaction,
  linkDocumentToTransaction,
} from '@/business/bank/transactions/transactionsActions';
import { EnumDocumentType } from '@/business/invoice/documentConstants';
import type { Document } from '@/business/invoice/documentTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { Search } from '@/ui/icons/Search';
import { WhitePage } from '@/ui/pages/WhitePage';
import { FilterChips } from '@/ui/tabs/FilterChips';
import { DocumentsContent } from './DocumentsContent';
import { filterEstimatesToLink, filterInvoicesToLink } from './linkableDocuments';

const { INVOICE, ESTIMATE } = EnumDocumentType;

/** Justifies a payment received with one of the customer's own invoices or quotes. */
export function LinkDocumentToTransactionScreen({
  navigation,
  route: {
    params: { transaction },
  },
}: ScreenProps<'LINK_DOCUMENT_TO_TRANSACTION'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [type, setType] = useState<EnumDocumentType>(INVOICE);
  // One search text for both tabs: it stays when the tab changes and then applies to the other
  // list.
  const [input, setInput] = useState('');
  /** Stays when another tab or search hides it. */
  const [selected, setSelected] = useState<Document>();

  // Both hooks are called on every render, whatever the tab, as React needs hooks in a fixed
  // order; the choice between them comes after.
  const invoices = useLoad<Document[]>(fetchInvoicesToLinkToTransaction);
  const estimates = useLoad<Document[]>(fetchQuotesToLinkToTransaction);
  // List and filter must follow the same type. With invoices and the filter for estimates, an
  // invoice that is PAID would vanish, as only the filter for invoices lets that status through.
  const shown = type === INVOICE ? invoices : estimates;
  const filter = type === INVOICE ? filterInvoicesToLink : filterEstimatesToLink;

  // The document comes in as an argument at the press, while the transaction is the one of the
  // route.
  const [link, linking] = useAsync((document: Document) => linkDocumentToTransaction(document, transaction), {
    onSuccess() {
      // Only success goes back. The alert goes through the store, so it doesn't need this page to
      // stay.
      navigation.goBack();
      const title = t('screens.linkDocumentToTransaction.alerts.linkSuccess');
      dispatch(setAlertMessage({ type: EnumTypeAlert.Success, title }));
    },
    onError() {
      const title = t('screens.linkDocumentToTransaction.alerts.linkError');
      dispatch(setAlertMessage({ type: EnumTypeAlert.Error, title }));
    },
  });
  useNoWayBack(linking);

  // The cast holds because the ids below are values of the enum. A tab with another id would show
  // the estimates, as whatever isn't INVOICE falls to them.
  const onChange = (id: string) => setType(id as EnumDocumentType);
  const tabs = [
    { id: INVOICE, label: t('screens.linkDocumentToTransaction.filters.invoice'), onChange },
    { id: ESTIMATE, label: t('screens.linkDocumentToTransaction.filters.quote'), onChange },
  ];

  // The button goes by the choice, not by what is in view: after choosing an invoice and changing
  // to the quotes, a press still links that invoice. Without a choice it is disabled, and the
  // check in onPress also narrows the type for link.
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <View
        style={{
          flex: 1,
          alignSelf: 'stretch',
          gap: scaleUsingHeight(12),
          padding: scaleUsingWidth(16),
          paddingTop: scaleUsingHeight(8),
        }}
      >
        {/* Large letters leave too little room: then this scrolls, too. */}
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={{ flexGrow: 0 }}
          contentContainerStyle={{ gap: scaleUsingHeight(12) }}
        >
          <Typography.Text
            text={t('screens.linkDocumentToTransaction.helperText')}
            family="MUKTA_REGULAR"
            weight="H4"
          />
          <FieldWrapper>
            <FieldTextInput
              value={input}
              onChangeText={setInput}
              placeholder={t('screens.linkDocumentToTransaction.search')}
              withLabel={false}
              maxLength={30}
              autoCapitalize="words"
              returnKeyType="done"
              enablesReturnKeyAutomatically
              rightElement={({ color }) => <Search color={color} />}
            />
          </FieldWrapper>
          <FilterChips data={tabs} activeId={type} />
        </ScrollView>
        <View style={{ flex: 1, minHeight: scaleUsingHeight(200) }}>
          <DocumentsContent
            type={type}
            documents={filter(shown.data)}
            isLoading={shown.isLoading}
            isError={Boolean(invoices.error || estimates.error)}
            reload={() => {
              // An error of either list shows on both tabs, so both are loaded again: reloading
              // just the one in view could leave the other's error standing.
              invoices.reload();
              estimates.reload();
            }}
            input={input}
            selectedId={selected?.id}
            onSelect={setSelected}
          />
        </View>
        <Buttons.Primary
          label={t('screens.linkDocumentToTransaction.cta.label')}
          withoutSpacing
          noMargin
          disabled={!selected}
          loading={linking.isLoading}
          onPress={() => selected && link(selected)}
        />
      </View>
    </WhitePage>
  );
}

/*
 * Ties the name of each invoicing route to the params it takes and to the way it is shown: tab,
 * page, modal or inner. Screens and custom headers sit behind functions that call require, so
 * their modules are evaluated when such a function is called, not by the import of this table. A
 * page may also carry options: a header, given as a title key or as a component of its own, and
 * whether a swipe may leave it.
 */
import { inner, modal, page, tab } from '@/app/routes/records';
import type { EnumCustomerStatus } from '@/business/invoice/customerConstants';
import type { Customer } from '@/business/invoice/customerTypes';
import type { DocumentItem } from '@/business/invoice/documentTypes';
import type { TermsOf } from '@/business/invoice/termsSettings';

/**
 * An inner route states its params alone and has no loader. Where the params include undefined, as
 * for INVOICE_MAIN, the screen has to cope with getting none.
 */
export const invoiceRoutes = {
  TABBAR_INVOICE: tab(() => require('./screens/home/InvoiceNavigator').InvoiceNavigator),
  INVOICE_MAIN: inner<{ initialTab?: 'INVOICE' | 'ESTIMATE' | 'CUSTOMER' } | undefined>(),
  INVOICE_CLIENT: inner<{ customerId: string }>(),
  MODAL_ADD_EDIT_CUSTOMER: modal<{ id?: string; fromDocumentCreation?: boolean } | undefined>(
    () => require('./screens/customers/AddEditCustomer').AddEditCustomer,
  ),
  MODAL_DOCUMENT_MANAGER_SERVICE: modal<DocumentItem | undefined>(
    () => require('./screens/editor/DocumentManagerServiceScreen').DocumentManagerServiceScreen,
  ),
  MODAL_DOCUMENT_ACTION: modal<undefined>(
    () => require('./screens/summary/DocumentActionScreen').DocumentActionScreen,
  ),
  PARAMETERS_VAT: modal<undefined>(
    () => require('./screens/vat/DocumentParametersVatModal').DocumentParametersVatModal,
  ),
  MODAL_DOCUMENTS_CONFIGURATION_EXIT: modal<undefined>(
    () => require('./screens/modals/DocumentsConfigurationExitScreen').DocumentsConfigurationExitScreen,
  ),
  MODAL_DOCUMENTS_CONFIGURATION_DELAY: modal<TermsOf>(
    () => require('./screens/modals/DocumentsConfigurationDelayScreen').DocumentsConfigurationDelayScreen,
  ),
  MODAL_DOCUMENTS_CONFIGURATION_TERMS: modal<TermsOf>(
    () => require('./screens/modals/DocumentsConfigurationTermsScreen').DocumentsConfigurationTermsScreen,
  ),
  MODAL_DOCUMENTS_CONFIGURATION_MENTION: modal<TermsOf>(
    () => require('./screens/modals/DocumentsConfigurationMentionScreen').DocumentsConfigurationMentionScreen,
  ),
  MODAL_DOCUMENTS_CONFIGURATION_DONE: modal<undefined>(
    () => require('./screens/modals/DocumentsConfigurationDoneScreen').DocumentsConfigurationDoneScreen,
  ),
  MODAL_DOCUMENTS_CONFIGURATION_PREVIEW: modal<{ uri: string }>(
    () => require('./screens/modals/DocumentsConfigurationPreviewScreen').DocumentsConfigurationPreviewScreen,
  ),
  CUSTOMER_SELECTION_FULL_SCREEN: page<{
    /**
     * The chosen customer goes back through this function, so the params can't be turned into JSON
     * or a link without losing it.
     */
    onPress: (customer: Customer) => void;
    status?: EnumCustomerStatus;
  }>({
    // The path is a literal because the bundler finds modules by reading the require calls. The
    // name after it must match the module's export, or the loader gives undefined.
    load: () => require('./screens/customers/CustomerSelectionSearchScreen').CustomerSelectionSearchScreen,
  }),
  INVOICE_PARAMETERS: page<undefined>({
    load: () => require('./screens/settings/DocumentParametersScreen').DocumentParametersScreen,
    header: { title: 'screens.documentsParameters.title' },
  }),
  INVOICE_PARAMETERS_GENERAL_INFORMATION: page<undefined>({
    load: () =>
      require('./screens/settings/DocumentParametersInformationScreen').DocumentParametersInformationScreen,
    header: { title: 'screens.documentsParametersInformation.title' },
  }),
  INVOICE_PARAMETERS_TVA: page<undefined>({
    load: () => require('./screens/vat/DocumentParametersVatScreen').DocumentParametersVatScreen,
    header: { title: 'screens.documentsParametersVat.title' },
  }),
  INVOICE_PARAMETERS_LOOK: page<undefined>({
    load: () => require('./screens/settings/DocumentParametersLookScreen').DocumentParametersLookScreen,
    header: { title: 'screens.documentsParametersLook.title' },
  }),
  INVOICE_PARAMETERS_INVOICE_TERMS: page<TermsOf>({
    // Both terms routes load the same screen and differ in their title alone. The params say which
    // terms are meant, so the caller has to pass the value that fits the route it opens.
    load: () => require('./screens/settings/DocumentParametersTermsScreen').DocumentParametersTermsScreen,
    header: { title: 'screens.documentsParametersTerms.INVOICE.title' },
  }),
  INVOICE_PARAMETERS_ESTIMATE_TERMS: page<TermsOf>({
    load: () => require('./screens/settings/DocumentParametersTermsScreen').DocumentParametersTermsScreen,
    header: { title: 'screens.documentsParametersTerms.ESTIMATE.title' },
  }),
  INVOICE_DOCUMENT_MANAGER: page<undefined>({
    // The params are undefined, so the document to edit can't arrive through navigation: it has to
    // be in place before the page opens.
    load: () => require('./screens/editor/DocumentManagerScreen').DocumentManagerScreen,
    header: { load: () => require('./screens/editor/DocumentEditorHeader').DocumentEditorHeader },
    // A swipe would lose what was typed without asking.
    gestureEnabled: false,
  }),
  INVOICE_DOCUMENT_SUMMARY: page<undefined>({
    load: () => require('./screens/summary/DocumentSummaryScreen').DocumentSummaryScreen,
    header: { load: () => require('./screens/summary/DocumentSummaryHeader').DocumentSummaryHeader },
    gestureEnabled: false,
  }),
  INVOICE_DOCUMENT_FILE_VIEWER: page<{ source: { uri: string } }>({
    // The uri is wrapped in `source` here, while the preview modal takes it bare: the params of
    // the two can't be swapped.
    load: () => require('./screens/viewer/DocumentFileViewerScreen').DocumentFileViewerScreen,
    header: { load: () => require('./screens/viewer/DocumentFileViewerHeader').DocumentFileViewerHeader },
  }),
  INVOICE_CUSTOMER_SELECTION: page<undefined>({
    load: () => require('./screens/customers/CustomerSelectionScreen').CustomerSelectionScreen,
    header: { title: 'screens.customerSelection.title' },
  }),
  INVOICE_DOCUMENT_VALIDATION: page<undefined>({
    load: () => require('./screens/validation/DocumentValidation').DocumentValidation,
    header: { title: 'screens.documentValidation.title' },
    gestureEnabled: false,
  }),
  INVOICE_DOCUMENTS_CONFIGURATION: page<{ initialStep?: number } | undefined>({
    // The step, or the params altogether, may be left out, so the screen needs a step of its own
    // to begin with.
    load: () => require('./screens/wizard/DocumentsConfigurationScreen').DocumentsConfigurationScreen,
    header: { title: 'screens.documentsConfiguration.header.title', props: { noBackArrow: true } },
  }),
};

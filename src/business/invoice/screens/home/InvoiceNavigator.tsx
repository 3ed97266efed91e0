/*
 * Stacks the invoicing home and the documents of one customer, each with its own header.
 * INVOICE_MAIN is declared first, so the stack starts there unless a navigation names the other
 * screen.
 */
import type { Routes } from '@/app/routes/records';
import { WhiteHeader } from '@/ui/headers/headerPresets';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { CustomerDocuments } from './CustomerDocuments';
import { CustomerDocumentsHeader } from './CustomerDocumentsHeader';
import { DocumentHomeScreen } from './DocumentHomeScreen';
import { InvoiceHeader } from './InvoiceHeader';

/**
 * Created once for the module; made during a render, it would be a new component type each time
 * and its screens would lose their state.
 */
const Stack = createStackNavigator<Routes>();

/** The invoicing tab. */
export const InvoiceNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...WhiteHeader.headerOptions, headerMode: 'screen', headerTransparent: true }}
  >
    <Stack.Screen
      name="INVOICE_MAIN"
      component={DocumentHomeScreen}
      options={{ header: () => <InvoiceHeader /> }}
    />
    <Stack.Screen
      name="INVOICE_CLIENT"
      component={CustomerDocuments}
      options={{ header: () => <CustomerDocumentsHeader /> }}
    />
  </Stack.Navigator>
);

/*
 * Opens the invoicing home on the tab that the route names, if any.
 */
import type { ScreenProps } from '@/app/routes/records';
import { DocumentBody } from './DocumentBody';

export const DocumentHomeScreen = ({ route }: ScreenProps<'INVOICE_MAIN'>) => (
  <DocumentBody initialTab={route.params?.initialTab} />
);

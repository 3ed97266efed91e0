import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { clearDocumentsByCustomer } from '@/business/invoice/documentSlice';
import { DocumentBody } from './DocumentBody';

/** The quotes and invoices of one customer. The store keeps them only while they are in view. */
export function CustomerDocuments({ route }: ScreenProps<'INVOICE_CLIENT'>) {
  const dispatch = useDispatch();
  useFocusEffect(useCallback(() => () => void dispatch(clearDocumentsByCustomer()), [dispatch]));
  return <DocumentBody customerId={route.params.customerId} />;
}

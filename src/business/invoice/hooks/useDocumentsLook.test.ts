/*
 * Draws the hook anew with other settings: the logo goes from 'none' to 'former' with them, but
 * once 'new' is chosen, a late 'of before' changes nothing.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { useDocumentsLook } from './useDocumentsLook';

test('the logo is the stored one until another is chosen, whatever comes late', () => {
  const show = (logo: string) => ({ logo, mainColor: '' }) as DocumentsSettings;
  const { result, rerender } = renderHook(useDocumentsLook, { initialProps: show('none') });
  rerender(show('former'));
  expect(result.current.logo).toBe('former');
  act(() => result.current.setLogo('new'));
  rerender(show('of before'));
  expect(result.current.logo).toBe('new');
});

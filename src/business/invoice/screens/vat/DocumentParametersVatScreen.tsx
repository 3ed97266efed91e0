/*
 * Puts the VAT form on a white page outside the tab navigation.
 */
import { WhitePage } from '@/ui/pages/WhitePage';
import { DocumentParametersVat } from './DocumentParametersVat';

export const DocumentParametersVatScreen = () => (
  <WhitePage headerSize="large" outsideTabNavigation>
    <DocumentParametersVat />
  </WhitePage>
);

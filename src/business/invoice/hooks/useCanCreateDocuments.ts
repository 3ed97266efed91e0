import { useSelector } from 'react-redux';
import { selectCorporate } from '@/business/corporate/corporateSelectors';

/** A document must name the company that issues it: until its SIREN is known there is nothing to create. */
export const useCanCreateDocuments = () => ({
  canCreateDocuments: Boolean(useSelector(selectCorporate)?.siren),
});

/*
 * Keeps the chosen birth country and commune and saves them to the requester of the corporate in
 * the store. The error marks, the button and the submission all follow from one derived value, the
 * first field still missing, so they can't disagree about it. A successful save leads on through
 * the identity navigation.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useUpdateCorporate } from '@/business/corporate/hooks/useUpdateCorporate';
import { useKycIdentityNavigation } from '@/business/corporate/screens/kyc/identity/useKycIdentityNavigation';
import { FranceCountryCode } from '@/core/brand/externalLinks';
import type { PostalCity } from './useCitySearch';

type Field = 'country' | 'city';

/** Where the user was born. Within France, the commune belongs to it. */
export function useBirthplaceForm() {
  const corporateId = useSelector(selectCorporate)?.id;
  const { navigateToIdentityOrSummary } = useKycIdentityNavigation();
  const { updateCorporate, isLoading } = useUpdateCorporate({ onSuccess: navigateToIdentityOrSummary });
  const [countryCode, setCountryCode] = useState<string>();
  const [city, setCity] = useState<PostalCity>();
  const [left, setLeft] = useState<Field[]>([]);

  const isFrench = countryCode === FranceCountryCode;
  // The country is asked first, so no more than one field is missing at a time: France without a
  // city gives 'city', another country gives undefined.
  const missing = !countryCode ? 'country' : isFrench && !city ? 'city' : undefined;

  const leave = (field: Field) => setLeft((fields) => [...fields, field]);

  function submit() {
    if (missing) leave(missing);
    if (missing || !corporateId || !countryCode) return;
    // A city chosen earlier stays in the state when the country changes, so it is sent only while
    // France is chosen.
    const birthplace = isFrench ? { countryCode, ...city } : { countryCode };
    updateCorporate({ corporateId, corporate: { requester: { birthplace } } });
  }

  return {
    isFrench,
    setCountryCode,
    setCity,
    leave,
    /** A field that was left without a choice says so. */
    lacks: (field: Field) => missing === field && left.includes(field),
    canSubmit: !missing || (missing === 'country' && !left.includes('country')),
    submit,
    isLoading,
  };
}

import { useState } from 'react';
import { useSelector } from 'react-redux';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useUpdateCorporate } from '@/business/corporate/hooks/useUpdateCorporate';

/** Keeps the answer whether the company exists. Whoever gave it goes on even when it could not be saved. */
export function usePatchIsDeclaredExisting() {
  const corporateId = useSelector(selectCorporate)?.id;
  const { updateCorporate, isLoading } = useUpdateCorporate();
  const [selectedValue, setSelectedValue] = useState<boolean>();

  async function patchIsDeclaredExisting(isDeclaredExisting: boolean): Promise<void> {
    if (!corporateId) return;
    setSelectedValue(isDeclaredExisting);
    await updateCorporate({ corporateId, corporate: { isDeclaredExisting } });
  }
  return { patchIsDeclaredExisting, selectedValue, isLoading };
}

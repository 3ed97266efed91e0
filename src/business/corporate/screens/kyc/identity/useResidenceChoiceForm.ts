import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/app/routes/records';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { useUpdateCorporate } from '@/business/corporate/hooks/useUpdateCorporate';
import { useKycIdentityNavigation } from './useKycIdentityNavigation';

const START = {
  isFRPerson: true,
  isUSPerson: false,
  hasOtherFiscalResidences: false,
  /** A company's own: it lives of its work, not of rents or dividends. It is asked, but not sent. */
  confirm: true,
};

/** The answers about the taxes. Residents of the United States can't go on. */
export function useResidenceChoiceForm(corporate: Corporate | null) {
  const navigation = useNavigation<Navigation>();
  const { navigateToIdentityOrSummary } = useKycIdentityNavigation();
  const [answers, setAnswers] = useState(START);
  const { updateCorporate, isLoading } = useUpdateCorporate({
    onSuccess: ({ requester }) =>
      requester?.birthplace ? navigateToIdentityOrSummary() : navigation.navigate('KYC_IDENTITY_BIRTHPLACE'),
  });

  const { confirm, ...requester } = answers;
  const hasResidence = requester.isFRPerson || requester.hasOtherFiscalResidences;
  return {
    answers,
    change: (change: Partial<typeof START>) => setAnswers((former) => ({ ...former, ...change })),
    canSubmit: hasResidence && !requester.isUSPerson && (confirm || !!corporate?.isPhysicalPerson),
    submit: () => corporate?.id && updateCorporate({ corporateId: corporate.id, corporate: { requester } }),
    isLoading,
  };
}

import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import {
  fetchCorporateChecksFormUrl,
  updateCorporateChecksWallet,
} from '@/business/corporate/corporateActions';
import { enumCorporateChecksWalletStatus } from '@/business/corporate/corporateConstants';
import {
  selectCorporate,
  selectCorporateChecksFormUrl,
  selectIsChequeFormUnreported,
} from '@/business/corporate/corporateSelectors';
import type { ChecksFormUrl } from '@/business/corporate/corporateTypes';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useLoad } from '@/core/sagas/useLoad';
import { Loaded } from '@/ui/containers/Loaded';
import { TypeformEmbed } from '@/ui/forms/TypeformEmbed';
import { WhitePage } from '@/ui/pages/WhitePage';

const { RESET, PENDING, VALIDATED } = enumCorporateChecksWalletStatus;

/** The form that asks for the service, or the one that deposits a cheque: the record tells which. */
function ChequeForm({ uri, walletStatus }: ChecksFormUrl) {
  const navigation = useNavigation<Navigation>();
  const isRequest = walletStatus !== VALIDATED && walletStatus !== PENDING;
  // It may have been sent at an earlier visit.
  const [isRequestSent, setIsRequestSent] = useState(useSelector(selectIsChequeFormUnreported) && isRequest);
  const [tellStatus, telling] = useAsync(() => updateCorporateChecksWallet(PENDING), {
    onSuccess(outcome) {
      // The form is sent: nothing leads back to it.
      if (!(outcome instanceof Error)) navigation.replace('CHEQUE_CONFIRMATION_ONBOARDING');
    },
  });
  useNoWayBack(telling);

  useEffect(() => {
    if (isRequestSent) tellStatus();
  }, [isRequestSent, tellStatus]);

  function finish() {
    if (isRequest) setIsRequestSent(true);
    else if (walletStatus === VALIDATED) navigation.replace('CHEQUE_CONFIRMATION_PROCESSING');
    else navigation.navigate('TABBAR', { screen: 'TABBAR_BANK' });
  }

  return (
    // The form has reached its vendor: another try sends the status alone.
    <Loaded
      data={isRequestSent ? null : uri}
      error={null}
      isLoading={!(telling.data instanceof Error)}
      reload={tellStatus}
    >
      {(url) => <TypeformEmbed url={url} onSubmit={finish} />}
    </Loaded>
  );
}

export function ChequeDepositTypeformScreen() {
  const form = useSelector(selectCorporateChecksFormUrl);
  const companyStatus = useSelector(selectCorporate)?.checksWallet?.status ?? RESET;
  // Only on opening: a form that is sent changes the company's status itself.
  const [isUpToDate] = useState(() => !!form?.uri && (form.walletStatus ?? RESET) === companyStatus);
  const loading = useLoad<ChecksFormUrl>(fetchCorporateChecksFormUrl, { isNeeded: !isUpToDate });
  const shown = isUpToDate ? form : loading.data;

  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <View style={{ flex: 1, alignSelf: 'stretch' }}>
        <Loaded {...loading} data={shown?.uri ? shown : null}>
          {(record) => <ChequeForm {...record} />}
        </Loaded>
      </View>
    </WhitePage>
  );
}

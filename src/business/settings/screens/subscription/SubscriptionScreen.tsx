/*
 * Lays out the subscription page: the notice on what comes next, the way to the invoices, then the
 * documents under their own heading. It holds no state; the store decides whether the certificate
 * is offered, and presses either navigate or, in OpeningAccountAttestationItem, start a download.
 * The notice and the certificate row are components that read what they need themselves, so
 * nothing is passed to them.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectValidatedGlobalStatus } from '@/business/corporate/corporateSelectors';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Bank } from '@/ui/icons/Bank';
import { TransactionLog } from '@/ui/icons/TransactionLog';
import { ListCard } from '@/ui/list/ListCard';
import { ListGroupTitle } from '@/ui/list/ListGroupTitle';
import { WhitePage } from '@/ui/pages/WhitePage';
import { AccountNextActionNotification } from './AccountNextActionNotification';
import { OpeningAccountAttestationItem } from './OpeningAccountAttestationItem';

/** What the customer pays for, with its documents. */
export function SubscriptionScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // Gates the certificate row alone. Before validation the heading still shows, followed directly
  // by the contract.
  const isValidated = useSelector(selectValidatedGlobalStatus);
  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      contentContainerStyle={{ gap: scaleUsingHeight(14), paddingBottom: scaleUsingHeight(16) }}
    >
      <AccountNextActionNotification />
      <ListCard
        rows={[
          {
            id: 'invoicesHistory',
            icon: TransactionLog,
            label: t('screens.profile.links.invoicesHistory.title'),
            onPress: () => navigate('INVOICES_HISTORY'),
          },
        ]}
      />
      <View style={{ alignSelf: 'stretch', marginTop: scaleUsingHeight(8) }}>
        <ListGroupTitle title={t('screens.subscription.contractAndAttestation.label')} />
      </View>
      {isValidated && <OpeningAccountAttestationItem />}
      <ListCard
        rows={[
          {
            id: 'contract',
            icon: Bank,
            label: t('screens.profile.links.contract.title'),
            desc: t('screens.profile.links.contract.desc'),
            // The contract stays within reach whatever the status, unlike the certificate above
            // it.
            onPress: () => navigate('PROFILE_CONTRACT'),
          },
        ]}
      />
    </WhitePage>
  );
}

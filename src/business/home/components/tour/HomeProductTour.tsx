/*
 * Decides which cards of the tour to show. The lifecycle, the counts of documents, the connected
 * accounts and the notifications the user has deleted are read first; from them come four
 * conditions, one for each card. The cards for documents and accounting also wait until the
 * opening has reached the card step.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  EnumBasicKycStepStatus,
  EnumHomePageCTAStatus,
  EnumIdentityAdditionalKycStepStatus,
} from '@/business/corporate/corporateConstants';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { useOfferActions } from '@/business/corporate/hooks/useOfferActions';
import { SectionTitle } from '@/business/home/components/SectionTitle';
import { getOpeningSteps } from '@/business/home/getOpeningSteps';
import { useShowDiscoverUrssaf } from '@/business/home/hooks/useShowDiscoverUrssaf';
import { selectDocumentsCountByStatus } from '@/business/invoice/documentSelectors';
import { useHasDeletedLocalNotification } from '@/business/notifications/hooks/useHasDeletedLocalNotification';
import { useAggregatedAccounts } from '@/business/tdae/hooks/useAggregatedAccounts';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { NotificationCreateDocument } from './NotificationCreateDocument';
import { NotificationDiscoverTdae } from './NotificationDiscoverTdae';
import { NotificationManageAccounting } from './NotificationManageAccounting';
import { NotificationOpenProAccount } from './NotificationOpenProAccount';

const { DONE } = EnumBasicKycStepStatus;
const { UNDER_REVIEW } = EnumIdentityAdditionalKycStepStatus;

/** What the user can begin with, a card for each. */
export function HomeProductTour() {
  const { t } = useTranslation();
  const lifecycle = useSelector(selectCorporateLifecycle);
  const { invoices, estimates } = useSelector(selectDocumentsCountByStatus);
  const hasOtherBank = useAggregatedAccounts().length > 0;
  const { canCreateProAccount } = useOfferActions();

  const steps = getOpeningSteps(lifecycle);
  // Unknown steps count as an opening under way. So does an account with each step done whose card
  // is still to be activated: the card that leads there would otherwise vanish too early.
  const isOpening =
    !steps ||
    Object.values(steps).some((status) => status !== DONE) ||
    lifecycle?.nextAction === EnumHomePageCTAStatus.ACTIVATE_CARD;
  // A card step that is under review is enough. With the company done but the card still to do,
  // this is false.
  const hasReachedCard = steps?.card === DONE || steps?.card === UNDER_REVIEW;

  // Called on a line of its own: behind the `&&` below it would be skipped once the card is
  // deleted, and React would find other hooks than on the render before. For the same reason the
  // deletion hook stands first in each of the conditions that follow.
  const isUndecided = useShowDiscoverUrssaf();
  const canDiscover = !useHasDeletedLocalNotification('DISCOVER_TDAE_NOTIFICATION') && isUndecided;
  const canOpen =
    !useHasDeletedLocalNotification('OPEN_PRO_ACCOUNT_NOTIFICATION') && isOpening && canCreateProAccount;
  // Without a sum they have not been counted yet.
  const hasNoDocument = invoices.ALL === 0 && estimates.ALL === 0;
  // One invoice or one estimate is enough to end this proposal.
  const canCreate = !useHasDeletedLocalNotification('CREATE_DOCUMENT_NOTIFICATION') && hasNoDocument;
  const canManage =
    !useHasDeletedLocalNotification('MANAGE_ACCOUNTING_NOTIFICATION') && isOpening && !hasOtherBank;

  if (!canDiscover && !canOpen && !canCreate && !canManage) return null;
  return (
    <View style={{ gap: scaleUsingWidth(12) }}>
      <SectionTitle text={t('screens.home.productTour.title')} />
      {canDiscover && <NotificationDiscoverTdae />}
      {canOpen && <NotificationOpenProAccount />}
      {canCreate && hasReachedCard && <NotificationCreateDocument />}
      {canManage && hasReachedCard && <NotificationManageAccounting />}
    </View>
  );
}

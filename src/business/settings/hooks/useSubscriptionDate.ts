import { useSelector } from 'react-redux';
import { selectCorporateActiveSubscription } from '@/business/corporate/corporateSelectors';
import { dayjs } from '@/core/format/frenchDates';
import { useTranslation } from '@/core/texts/I18n';

/** Tells since when the company has its offer, if that is known. */
export function useSubscriptionDate(): string | undefined {
  const { t } = useTranslation();
  const startedAt = useSelector(selectCorporateActiveSubscription)?.startedAt;
  if (!startedAt) return undefined;
  const date = dayjs(startedAt).format('D MMMM YYYY');
  return t('screens.profile.subscribedOn{date}', { date });
}

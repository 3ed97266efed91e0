/*
 * Lists the guarantees that the selected offer includes and offers the insurers' notice as a
 * download. The rows follow the order of `GUARANTEES`; one is hidden when the offer lacks its
 * service, or when it is premium and the offer isn't the extended one. A press leads to the page
 * that the navigator registers under the entry's route.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectIsExtendedOffer } from '@/business/corporate/corporateSelectors';
import { useInsuranceServices } from '@/business/corporate/hooks/useInsuranceServices';
import { exportNoticeAssurances } from '@/business/user/userActions';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useDownloadFileSaga } from '@/core/sagas/useDownloadFileSaga';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { DownloadArrow } from '@/ui/icons/DownloadArrow';
import { ListCard } from '@/ui/list/ListCard';
import { WhitePage } from '@/ui/pages/WhitePage';
import { GUARANTEES } from './guarantees';

/** The insurances that come with the subscribed offer. */
export function InsurancesScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const isExtendedOffer = useSelector(selectIsExtendedOffer);
  const services = useInsuranceServices();
  // The black card's notice wins when the offer has both. It does so even without an address,
  // since `??` looks only at whether the service is there.
  const notice = services.noticeBlackCard ?? services.noticeWhiteCard;
  const { isLoading, triggerDownload } = useDownloadFileSaga({ actionToDispatch: exportNoticeAssurances });

  return (
    <WhitePage
      isScrollable
      outsideTabNavigation
      headerSize="large"
      contentContainerStyle={{ gap: scaleUsingHeight(24), paddingVertical: scaleUsingHeight(16) }}
    >
      <ListCard
        rows={GUARANTEES.map(({ id, icon, texts, route, isPremium }) => ({
          id,
          icon,
          label: t(`screens.insurances.premium.${texts}.title`),
          // Names from the table are the ones the navigator registers, so the two can't drift
          // apart.
          onPress: () => navigation.navigate(route),
          hidden: !services[id] || (isPremium && !isExtendedOffer),
        }))}
      />
      {notice && (
        <Buttons.Secondary
          label={t('screens.insurances.notice.downloadNotice')}
          icon={DownloadArrow}
          loading={isLoading}
          onPress={() => {
            // Without an address the button still shows, but a press starts no download.
            if (notice.redirectionUrl) triggerDownload({ url: notice.redirectionUrl });
          }}
          style={{ alignSelf: 'stretch' }}
        />
      )}
    </WhitePage>
  );
}

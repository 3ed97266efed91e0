/*
 * Presents one partner's service: picture, headline, selling points and logo, with a button that
 * leads on. The texts are looked up under the service's id, and the link comes from the matching
 * additional service. The action of the button is chosen once, as a form or the partner's page,
 * and is also passed to the details modal. That modal gets everything it shows through its route
 * parameters, which are gathered here when it is opened.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import type { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { GradientBackround } from '@/business/services/components/GradientBackround';
import { ServiceLayout } from '@/business/services/components/ServiceLayout';
import { getServiceImageById } from '@/business/services/getServiceImageById';
import { useAdditionalServices } from '@/business/services/hooks/useAdditionalServices';
import { useTrackAndOpenSafelyPartnerLink } from '@/business/services/hooks/useTrackAndOpenSafelyPartnerLink';
import type { OfferDetailsParams } from '@/business/services/servicesTypes';
import { hasText, type ListKey, type TextKey, useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import type { WebPageProps } from '@/platform/web-page/webPageTypes';
import { KeyPointsList } from '@/ui/block/KeyPointsList';
import { PageHeading } from '@/ui/pages/PageHeading';
import { WhitePage } from '@/ui/pages/WhitePage';
import { type Partner, PartnerLogo } from '@/ui/pictures/PartnerLogo';

type PartnerScreenProps = {
  /** The service; the screen's texts stand under the same name. */
  id: EnumOfferServiceId;
  partner: Partner;
  pictureSize: number;
  /**
   * Names the text used as the heading; if that text does not exist, the heading is empty.
   */
  headline?: 'desc' | 'descriptionHeader';
  callToAction: TextKey;
  /** Counts those who go on to the partner's page. */
  amplitudeEvent?: string;
  /** Stands over the partner's page. */
  pageTitle?: 'title' | 'heading';
  webviewProps?: Partial<WebPageProps>;
  /** Opened in place of a page of the partner's. */
  form?: 'CCPM_SIGNUP_FORM_MODAL';
  /** The modal that tells more, if there is one. */
  detailsRoute?:
    | 'MODAL_SERVICES_OFFER_DETAILS'
    | 'AFFACTURAGE_DETAILS'
    | 'MANSA_DETAILS'
    | 'SIMPLIS_OFFER_DETAILS';
  /** What that modal shows besides, or in place of, the texts of the service. */
  details?: OfferDetailsParams;
};

/** Presents a partner's service. Its button leads to the partner. */
export function PartnerScreen({
  id,
  partner,
  pictureSize,
  headline = 'desc',
  callToAction,
  amplitudeEvent,
  pageTitle = 'title',
  webviewProps,
  form,
  detailsRoute,
  details,
}: PartnerScreenProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  // Takes the first match for the id. There may be none, for instance before the services are
  // loaded, and the link is then undefined.
  const [service] = useAdditionalServices([id]).additionalServices;

  const group = `screens.services.${id}`;
  // Looks first whether the text exists, and gives undefined instead of a bare key if not. The
  // details modal relies on this: without 'details.belowPrice' there are no price details, and so
  // no price bar. The check at run time also stands in for the type check that the cast sets
  // aside.
  const text = (name: string) => (hasText(`${group}.${name}`) ? t(`${group}.${name}` as TextKey) : undefined);
  // Some services name their points, others number them.
  const keyPoints = Object.values(t(`${group}.sellingPoints` as ListKey, { returnObjects: true }));

  // Called even when `form` is given, because hooks must run in the same order on each render; its
  // result is then left unused.
  const { trackAndOpenSafelyPartnerLink } = useTrackAndOpenSafelyPartnerLink({
    amplitudeEvent,
    title: text(pageTitle),
    uri: service?.redirectionUrl,
    webviewProps,
  });
  // A form takes precedence over the partner's page. The main button and the details modal share
  // this one action, so both lead to the same place.
  const ctaAction = form ? () => navigation.navigate(form) : trackAndOpenSafelyPartnerLink;
  // May be missing, in which case the top part has no picture.
  const Image = getServiceImageById(id);
  // Made once, for this screen and for the details modal.
  const logo = <PartnerLogo partner={partner} />;

  function openDetails() {
    // The button for the details is drawn only with a route; the check here also narrows the type
    // for `navigate`.
    if (!detailsRoute) return;
    // `details` is spread last, so its fields replace the texts gathered above or add to them. For
    // the label of the button, 'details.discover' is preferred, and 'discover' is used when it
    // does not exist.
    navigation.navigate(detailsRoute, {
      name: text('title'),
      descriptionHeader: text('desc'),
      pricing1: text('details.pricing1'),
      pricing2: text('details.pricing2'),
      logo,
      description: text('details.intro'),
      offerDescription: text('details.desc'),
      price: text('details.price'),
      priceDetails: text('details.belowPrice'),
      ctaText: text('details.discover') ?? text('discover'),
      ctaAction,
      ...details,
    });
  }

  return (
    <WhitePage headerSize="large" statusBarTheme="light" outsideTabNavigation>
      <GradientBackround />
      <ServiceLayout.Layout>
        <ServiceLayout.Top content={Image && <Image size={pictureSize} />} />
        <ServiceLayout.Bottom
          content={
            <View style={{ alignItems: 'center', padding: 16 }}>
              <PageHeading text={text(headline) ?? ''} />
              <KeyPointsList keyPoints={keyPoints} />
              {logo}
              {detailsRoute && (
                <Buttons.Ternary label={t('screens.services.more')} withoutSpacing onPress={openDetails} />
              )}
            </View>
          }
        />
      </ServiceLayout.Layout>
      <ServiceLayout.CallToAction label={t(callToAction)} onPress={ctaAction} />
    </WhitePage>
  );
}

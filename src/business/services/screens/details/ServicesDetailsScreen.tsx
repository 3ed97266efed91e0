/*
 * Fills the shared details modal from the route's offer, ending with the offer's own bottom
 * element.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { About, Heading, OfferDetails, Paragraph } from './OfferDetails';

/** More about the service of most partners. */
export function ServicesDetailsScreen({
  route: { params: offer },
}: ScreenProps<'MODAL_SERVICES_OFFER_DETAILS'>) {
  const { t } = useTranslation();
  // Price details mean that the foot holds a bar which stays hidden until 100 is scrolled, so a
  // button is put into the content as well. Without them the foot has its fixed button, and a
  // second one would repeat it.
  const { priceDetails, ctaText = '', ctaAction, description, offerDescription, bottomText } = offer;
  return (
    <OfferDetails offer={offer} barThreshold={100}>
      {priceDetails ? <Buttons.Primary label={ctaText} withoutSpacing noMargin onPress={ctaAction} /> : null}
      <About offer={offer} />
      <Paragraph text={description} />
      <Heading text={t('screens.services.offerDescription')} />
      <Paragraph text={offerDescription} />
      {bottomText}
    </OfferDetails>
  );
}

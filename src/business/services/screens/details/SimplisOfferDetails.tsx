/*
 * Fills the shared details modal for an insurance, headed by the offer's `title`, or by its name
 * if that is undefined. Passing no threshold keeps the button at the foot throughout.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { About, Heading, OfferDetails, Paragraph } from './OfferDetails';

/** More about one of the broker's insurances. */
export function SimplisOfferDetails({ route: { params: offer } }: ScreenProps<'SIMPLIS_OFFER_DETAILS'>) {
  const { t } = useTranslation();
  return (
    <OfferDetails offer={offer} title={offer.title}>
      <About offer={offer} />
      <Paragraph text={t('screens.services.simplis.offerDetails')} />
      <Heading text={t('screens.services.offerDescription')} />
      <Paragraph text={offer.description} />
      {offer.bottomText}
    </OfferDetails>
  );
}

/*
 * Fills the shared details modal with the partner, two texts from the route's offer and a closing
 * text from the translations. With a threshold of 260, the price bar waits for scrolling, provided
 * the offer has price details.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { About, Heading, OfferDetails, Paragraph } from './OfferDetails';

/** More about the financing of invoices. */
export function FundaraDetails({ route: { params: offer } }: ScreenProps<'AFFACTURAGE_DETAILS'>) {
  const { t } = useTranslation();
  return (
    <OfferDetails offer={offer} barThreshold={260}>
      <About offer={offer} />
      <Paragraph text={offer.description} />
      <Heading text={t('screens.services.factoring.details.why')} />
      <Paragraph text={offer.offerDescription} />
      <Heading text={t('screens.services.offerDescription')} />
      <Paragraph text={t('screens.services.factoring.details.bottomDesc')} />
    </OfferDetails>
  );
}

/*
 * Fills the shared details modal from the route's offer and the credit texts. It passes no
 * threshold, so the button stands at the foot from the start.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { About, Heading, OfferDetails, Paragraph } from './OfferDetails';

/** More about the loan, or about the cash advance. */
export function MansaDetails({ route: { params: offer } }: ScreenProps<'MANSA_DETAILS'>) {
  const { t } = useTranslation();
  return (
    <OfferDetails offer={offer}>
      <About offer={offer} />
      <Paragraph text={offer.description} />
      <Heading text={t('screens.services.offerDescription')} />
      <Paragraph text={t('screens.services.credit.details.bottomDesc')} />
    </OfferDetails>
  );
}

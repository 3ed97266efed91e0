/*
 * Gathers the blocks that pages are built from: illustration, company card, error, information
 * lists and key points. The data is constant and nothing keeps state. Where a block has variants
 * it is repeated with the same or similar data, so that only the look differs. The lists and key
 * points get a vertical margin of 0.
 */
import { THEME } from '@/core/brand/theme';
import { Blocks } from '@/ui/block/Blocks';
import { GenericError } from '@/ui/block/GenericError';
import { InformationContainer } from '@/ui/block/InformationContainer';
import { KeyPointsList } from '@/ui/block/KeyPointsList';
import { IllustrationContainer } from '@/ui/containers/IllustrationContainer';
import { Card } from '@/ui/icons/Card';
import { CrossRounded } from '@/ui/icons/CrossRounded';
import { Rib } from '@/ui/icons/Rib';
import { BrokenCup } from '@/ui/pictures/BrokenCup';
import { GalleryPage } from './GalleryPage';

/**
 * The full set of fields; the second company card below gets only a siren and a city, to show it
 * with the rest left out. The siren is a string because a number would lose its leading zeros.
 */
const COMPANY = {
  name: 'Atelier Jégou',
  legalFormCode: '5499',
  postalCode: '29000',
  city: 'Quimper',
  siren: '000000109',
};
const OFFER = [
  { icon: Rib, label: 'Un compte professionnel avec son IBAN français' },
  { icon: Card, label: 'Une carte de paiement' },
];
/**
 * Crosses instead of pictures of their own, for the list in the danger variant.
 */
const LOSSES = [
  { icon: CrossRounded, label: 'Vos opérations catégorisées' },
  { icon: CrossRounded, label: 'Vos justificatifs' },
];

export function BlocksSection() {
  return (
    <GalleryPage>
      <IllustrationContainer source={BrokenCup} color={THEME.primary[100]} />
      <Blocks.CorporateCard companyInformations={COMPANY} />
      <GenericError onRefreshPress={() => {}} />
      <Blocks.CorporateCard companyInformations={{ siren: '000000125', city: 'Brest' }} />
      <InformationContainer data={OFFER} style={{ marginVertical: 0 }} />
      <InformationContainer data={OFFER} variant="primary" style={{ marginVertical: 0 }} />
      <InformationContainer data={LOSSES} variant="danger" style={{ marginVertical: 0 }} />
      <KeyPointsList
        keyPoints={['Sans engagement', 'Un conseiller vous accompagne du lundi au vendredi']}
        style={{ marginVertical: 0 }}
      />
    </GalleryPage>
  );
}

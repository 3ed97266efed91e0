/*
 * Lays out the placeholders with fixed counts and sizes. No state or request stands behind them,
 * so they stay for as long as the page is open. Skeleton.List wraps some of them, while the others
 * stand alone to compare their variants.
 */
import { Skeleton } from '@/ui/skeleton/Skeleton';
import { GalleryPage } from './GalleryPage';

/** The bank tab, the mandates, the offers and the services, while they load. */
export function SkeletonsSection() {
  return (
    <GalleryPage>
      <Skeleton.Balance withDate style={{ paddingVertical: 0 }} />
      <Skeleton.List number={2}>
        <Skeleton.Transaction number={2} />
      </Skeleton.List>
      <Skeleton.Tabs />
      <Skeleton.List withoutTitle>
        <Skeleton.ListItemMandate number={2} />
      </Skeleton.List>
      <Skeleton.Tabs number={2} size="large" />
      <Skeleton.OfferCard height={92} />
      <Skeleton.OfferCard width={180} height={113} />
      <Skeleton.ListItem number={2} />
      <Skeleton.ListItem number={2} withDesc={false} />
    </GalleryPage>
  );
}

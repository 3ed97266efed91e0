import { useSelector } from 'react-redux';
import {
  selectIsExtendedOffer,
  selectIsStriclyManagementToolsOffer,
} from '@/business/corporate/corporateSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { BlackCard, WhiteCard } from '@/ui/pictures/BankCard';
import { Star } from '@/ui/pictures/Star';

type OfferPictureProps = {
  /** Widths in design units. */
  cardSize: number;
  starSize: number;
};

/** The card that comes with the subscribed offer, or a star for the one that never brings any. */
export function OfferPicture({ cardSize, starSize }: OfferPictureProps) {
  const isExtendedOffer = useSelector(selectIsExtendedOffer);
  const hasStar = useSelector(selectIsStriclyManagementToolsOffer);
  if (hasStar) return <Star width={scaleUsingWidth(starSize)} height={scaleUsingWidth(starSize)} />;
  return isExtendedOffer ? <BlackCard size={cardSize} /> : <WhiteCard size={cardSize} />;
}

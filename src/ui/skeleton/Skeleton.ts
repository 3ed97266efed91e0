import { SkeletonBalance } from './SkeletonBalance';
import { SkeletonList } from './SkeletonList';
import { SkeletonListItem } from './SkeletonListItem';
import { SkeletonListItemMandate } from './SkeletonListItemMandate';
import { withLook } from './SkeletonLook';
import { SkeletonOfferCard } from './SkeletonOfferCard';
import { SkeletonTabs } from './SkeletonTabs';
import { SkeletonTransaction } from './SkeletonTransaction';

/** Stand where content will appear; a screen draws them only while it loads. */
export const Skeleton = {
  Balance: withLook(SkeletonBalance),
  List: withLook(SkeletonList),
  ListItem: withLook(SkeletonListItem),
  ListItemMandate: withLook(SkeletonListItemMandate),
  OfferCard: withLook(SkeletonOfferCard),
  Transaction: withLook(SkeletonTransaction),
  Tabs: withLook(SkeletonTabs),
};

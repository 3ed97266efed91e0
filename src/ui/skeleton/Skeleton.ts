import { SkeletonBalance } from './SkeletonBalance';
import { SkeletonList } from './SkeletonList';
import { SkeletonListItem } from './SkeletonListItem';
import { SkeletonListItemMandate } from './SkeletonListItemMandate';
import { SkeletonOfferCard } from './SkeletonOfferCard';
import { SkeletonTabs } from './SkeletonTabs';
import { SkeletonTransaction } from './SkeletonTransaction';

/** Stand where content will appear; a screen draws them only while it loads. */
export const Skeleton = {
  Balance: SkeletonBalance,
  List: SkeletonList,
  ListItem: SkeletonListItem,
  ListItemMandate: SkeletonListItemMandate,
  OfferCard: SkeletonOfferCard,
  Transaction: SkeletonTransaction,
  Tabs: SkeletonTabs,
};

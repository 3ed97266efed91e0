/*
 * Puts the tasks, the balance and the content on one page, and ties the last two together through
 * a scroll offset.
 */
import { useSharedValue } from 'react-native-reanimated';
import { InternalBalance } from '@/business/home/components/balance/InternalBalance';
import { HomeContent } from '@/business/home/components/HomeContent';
import { HomeTasks } from '@/business/home/components/HomeTasks';
import { TAB_SCREEN_BACKGROUND_COLOR } from '@/ui/headers/NavBarSmall';
import { WhitePage } from '@/ui/pages/WhitePage';

/** Where the user stands: the balance, what to do next, and what happened. */
export function HomeScreen() {
  // Balance and content get the same shared value, so a new offset passes between them without
  // rendering this screen again.
  const scrollY = useSharedValue(0);
  return (
    <WhitePage headerSize="large" backgroundColor={TAB_SCREEN_BACKGROUND_COLOR}>
      <HomeTasks />
      <InternalBalance scrollY={scrollY} />
      <HomeContent scrollY={scrollY} />
    </WhitePage>
  );
}

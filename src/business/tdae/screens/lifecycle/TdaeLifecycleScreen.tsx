import { useTdaeHomeActionSheet } from '@/business/tdae/hooks/useTdaeHomeActionSheet';
import { WhitePage } from '@/ui/pages/WhitePage';

/** STAND-IN TdaeLifecycleScreen: the header alone. */
export function TdaeLifecycleScreen() {
  useTdaeHomeActionSheet();
  return <WhitePage headerSize="large" />;
}

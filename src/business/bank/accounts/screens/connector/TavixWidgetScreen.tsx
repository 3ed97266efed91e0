import { useRoute } from '@react-navigation/native';
import type { ScreenProps } from '@/app/routes/records';
import { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { WebPage } from '@/platform/web-page';
import { useConnectorPage } from './useConnectorPage';

const ADDING = { type: EnumWidgetType.AddConnection };

/** Shows the page where the customer identifies at another bank. */
export function TavixWidgetScreen() {
  const { params = ADDING } = useRoute<ScreenProps<'AGGREGATED_WIDGET'>['route']>();
  const { address, ...listeners } = useConnectorPage(params);
  return (
    // A page that has ended goes at once: the next one may have the same address, and would be taken for it.
    <ConditionalDisplay display={!!address} noFadeOut>
      {address && <WebPage source={{ uri: address }} textZoom={140} {...listeners} />}
    </ConditionalDisplay>
  );
}

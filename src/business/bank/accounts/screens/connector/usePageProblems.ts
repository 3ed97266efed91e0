import { logErrorMessage } from '@/core/errors/logging';
import type { LoadError } from '@/platform/web-page/webPageTypes';
import type { ConnectorFailures } from './useConnectorFailures';

/** What a report may hold of an address: behind it may stand a session that opens the customer's bank. */
const cut = (address = '') => address.split(/[?#]/)[0];

/** Listens for trouble that the page itself doesn't tell of. */
export function usePageProblems(
  address: string | undefined,
  { report, showUnknownError }: ConnectorFailures,
) {
  return {
    onNavigationStateChange({ url }: { url: string }) {
      if (!url.includes('result=error')) return;
      const error = report('[TAVIX] onNavigationStateChange callback', { from: cut(address), to: cut(url) });
      logErrorMessage('TAVIX Navigation Error', { error });
    },
    onError({ nativeEvent: { code, description } }: LoadError) {
      report('[Tavix] onError callback', { error: `${code} ${description}`, widgetUrl: cut(address) });
      showUnknownError();
    },
  };
}

/*
 * Turns the links from useTermsLinks into the rows of one card, in the order they come, and opens
 * a link's address when its row is pressed. Nothing is fetched or kept here.
 */
import { useTermsLinks } from '@/business/settings/hooks/useTermsLinks';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { openURL } from '@/core/navigation/navigationHelpers';
import { TextDocument } from '@/ui/icons/TextDocument';
import { ListCard } from '@/ui/list/ListCard';
import { WhitePage } from '@/ui/pages/WhitePage';

/** The documents that the customer has accepted. */
export function ContractScreen() {
  // An empty list gives a card without rows, as there is no text for that case.
  const links = useTermsLinks();
  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      contentContainerStyle={{ paddingTop: scaleUsingHeight(16), paddingBottom: scaleUsingHeight(150) }}
    >
      <ListCard
        rows={links.map(({ name, url }, index) => ({
          // Two services may have the same document.
          id: String(index),
          icon: TextDocument,
          label: name,
          onPress: () => openURL(url),
        }))}
      />
    </WhitePage>
  );
}

/*
 * Embeds the form for higher ceilings, its address filled with details of the user and the company
 * from the store. On submission the form's page is left and a message takes its place.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { useHasClosed } from '@/core/navigation/useHasClosed';
import { TypeformEmbed } from '@/ui/forms/TypeformEmbed';
import { WhitePage } from '@/ui/pages/WhitePage';
import { getTransferLimitFormUrl } from './getTransferLimitFormUrl';

function useGetTransferLimitTypeformUrl(): string {
  const user = useSelector(selectAuthenticatedUser);
  const company = useSelector(selectCorporate);
  // Either record may still be missing; its fields are then empty, and the address is built again
  // when it arrives.
  return useMemo(
    () => getTransferLimitFormUrl(BRAND_CONFIG.typeforms.TRANSFER_LIMIT, user, company),
    [user, company],
  );
}

/** Asks for higher ceilings. */
export function TransferLimitTypeformScreen({
  navigation,
  route,
}: ScreenProps<'UPDATE_TRANSFER_LIMIT_TYPEFORM'>) {
  const url = useGetTransferLimitTypeformUrl();
  // Bound to this route's key, so it speaks of this very page and not of another one with the same
  // name.
  const hasClosed = useHasClosed(route.key);

  function leave() {
    // A form may report the same submission twice, and would then close the page beneath too.
    if (hasClosed()) return;
    // Going back comes first, so the message opens above the page beneath and closing it doesn't
    // reveal the submitted form.
    navigation.goBack();
    navigation.navigate('MODAL_UPDATE_TRANSFER_LIMIT_TYPEFORM_SUBMITTED');
  }

  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <View style={{ flex: 1, margin: 24 }}>
        <TypeformEmbed url={url} onSubmit={leave} />
      </View>
    </WhitePage>
  );
}

/*
 * Draws the face of a slider card from a `SliderItem`. The status drives most of it: the colours
 * of card and balance, the date under the balance, and whether there is any content at all. An
 * item's own `icon` goes before all that and replaces the content, though not the card's frame.
 */
import { View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { isAccountSynchronized, isAccountSyncing } from '@/business/bank/accounts/accountStatuses';
import { EnumAccountStatuses, EnumSliderItemVariant } from '@/business/bank/accounts/accountsConstants';
import { selectProviderById } from '@/business/bank/accounts/aggregationSelectors';
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import { selectLastTransactionSaved } from '@/business/bank/transactions/transactionsSelectors';
import type { TransactionsState } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import type { SliderItem } from './SliderItem';

const { primary, info, warning, white } = THEME;

/**
 * Colours only; the border's width and the card's shape are in `CARD`, which comes first in the
 * style list.
 */
const LOOKS: Record<EnumSliderItemVariant, ViewStyle> = {
  primary: { borderColor: primary[100], backgroundColor: primary[90] },
  secondary: { borderColor: info[100], backgroundColor: white },
  tertiary: { borderColor: info[100], backgroundColor: info[90] },
};

const CARD: ViewStyle = {
  flex: 1,
  justifyContent: 'center',
  paddingHorizontal: 30,
  borderWidth: 1,
  borderRadius: 16,
  overflow: 'hidden',
};

/** An account as a card, or what stands in the place of one. */
export function SliderCard({
  accountId,
  accountName,
  accountStatus,
  accountProviderId,
  ...item
}: SliderItem) {
  const { t } = useTranslation();
  const providerUri = useSelector(selectProviderById(accountProviderId))?.logoUrl;
  // Overrules the item's own variant: a card that isn't synchronized takes the tertiary look, even
  // if it was given as primary.
  const isDesync = !isAccountSynchronized(accountStatus);
  // The last saved transaction is looked up only for a card that isn't synchronized. Otherwise
  // this is null, which leaves out the line with the date.
  const dateDesync = useSelector((state: { transactions: TransactionsState }) =>
    isDesync ? selectLastTransactionSaved(state, { accountId }) : null,
  );
  // Syncing is tested first, so a status that is both syncing and not yet synchronized gives a
  // grey balance and not the warning colour. Undefined leaves the text its default colour.
  const balanceColor = isAccountSyncing(accountStatus) ? info[300] : isDesync ? warning.default : undefined;

  // The balance is a formatted string, so a zero such as '0.00' is still shown; only a missing or
  // empty one gives way to the subtitle.
  const content = (
    <>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: 8,
          minHeight: 40,
        }}
      >
        <Typography.Text
          text={accountName?.toUpperCase()}
          family="MONTSERRAT_BOLD"
          weight="H5"
          numberOfLines={1}
          style={{ flex: 1 }}
        />
        <AccountBadge providerUri={providerUri} accountStatus={accountStatus} />
      </View>
      {item.balance ? (
        <Typography.Text
          text={item.balance}
          family="MONTSERRAT_EXTRABOLD"
          weight="H3"
          color={balanceColor}
          numberOfLines={1}
        />
      ) : (
        item.subtitle
      )}
      {dateDesync ? (
        <Typography.Text
          text={t('screens.accounts.soldDesync', { dateDesync })}
          family="MUKTA_REGULAR"
          weight="H6"
          color={info[500]}
        />
      ) : null}
    </>
  );
  // With this status and no `icon` the card stays an empty frame: `??` passes the `false` on, and
  // React draws nothing for it.
  const hasContent = accountStatus !== EnumAccountStatuses.ZELTO_ERROR;

  return (
    <View style={[CARD, LOOKS[isDesync ? EnumSliderItemVariant.TERTIARY : item.variant]]}>
      {item.icon ?? (hasContent && content)}
    </View>
  );
}

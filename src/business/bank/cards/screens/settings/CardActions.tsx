/*
 * Shows the actions that fit the state of the card, taken from the CardSituation that
 * CardSettingsScreen spreads into the props. Each action only navigates; the work itself is done
 * by the modal it opens. A lock isn't looked at here, so a locked card keeps its PIN and its theft
 * report.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Email } from '@/ui/icons/Email';
import { Eye } from '@/ui/icons/Eye';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { type CardRow, ListCard } from '@/ui/list/ListCard';
import type { CardSituation } from './useCardSituation';

/**
 * The const assertion keeps "stretch" a literal: as a plain string it wouldn't fit the type of
 * alignSelf.
 */
const STRETCHED = { alignSelf: 'stretch' } as const;
const CARD = { ...STRETCHED, marginHorizontal: 0 };

/** What can be done with the card itself: it depends on how far the card has come. */
export function CardActions({
  card,
  isAccountBlocked,
  isCancelled,
  isValidated,
  needsActivation,
}: CardSituation) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();

  // Built at each render, but shown only for a card that is validated, activated and not
  // cancelled.
  const rows: CardRow[] = [
    {
      id: 'showPinButton',
      label: t('screens.cardSettings.showPin'),
      icon: Eye,
      onPress: () => navigate('MODAL_CARD_PIN_CODE'),
    },
    {
      id: 'navigateToCardStolen',
      label: t('screens.cardSettings.block'),
      icon: Cross,
      variant: EnumListItemVariant.danger,
      onPress: () => navigate('MODAL_CARD_STOLEN', { cardId: card?.id ?? '' }),
    },
  ];

  // The last two buttons exclude each other: without validation the customer is sent to finish the
  // account, whatever needsActivation says, and activation comes after that. The cancelled part is
  // tested on its own, so it can stand above either of them. On an account whose card payments are
  // blocked, the order button leads to the message of a refused order instead of the request.
  return (
    <>
      {isCancelled && (
        <>
          <Typography.Text
            text={t('screens.cardSettings.order_new_card_desc')}
            family="MUKTA_REGULAR"
            weight="H4"
            centered
          />
          <Buttons.Primary
            label={t('screens.cardSettings.order_new_card')}
            icon={Email}
            withoutSpacing
            noMargin
            style={STRETCHED}
            onPress={() => navigate(isAccountBlocked ? 'MODAL_CARD_ORDER_BLOCKED' : 'MODAL_REQUEST_NEW_CARD')}
          />
        </>
      )}
      {!isCancelled && isValidated && !needsActivation && <ListCard rows={rows} style={CARD} />}
      {!isValidated && (
        <Buttons.Primary
          label={t('common.finalizeAccountCreation')}
          withoutSpacing
          noMargin
          style={STRETCHED}
          onPress={() => navigate('MODAL_KYC')}
        />
      )}
      {isValidated && needsActivation && (
        <Buttons.Primary
          label={t('screens.cardSettings.activateCard')}
          withoutSpacing
          noMargin
          style={STRETCHED}
          onPress={() => navigate('MODAL_CARD_ACTIVATION')}
        />
      )}
    </>
  );
}

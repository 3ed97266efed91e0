/*
 * Draws the card at the top of the settings, with a title when it is locked or cancelled.
 */
import { useTranslation } from '@/core/texts/I18n';
import { PageHeading } from '@/ui/pages/PageHeading';
import { PaymentCard } from '@/ui/pictures/PaymentCard';
import type { CardSituation } from './useCardSituation';

const CARD_WIDTH = 210;

/** The card as it is now. */
export function CardHeading({ isBlack, isLocked, isCancelled }: CardSituation) {
  const { t } = useTranslation();
  if (!isLocked && !isCancelled) return <PaymentCard isBlack={isBlack} size={CARD_WIDTH} />;
  // Both can be true, as when the account is blocked too. Cancelled wins, since unlocking wouldn't
  // bring that card back.
  const title = isCancelled ? 'screens.cardSettings.card_blocked' : 'screens.cardSettings.card_locked';
  return (
    <>
      <PaymentCard isBlack={isBlack} state="blocked" size={CARD_WIDTH} />
      <PageHeading text={t(title)} />
    </>
  );
}

/*
 * Tells the customer that the replacement card has been ordered and how long it takes. It stands
 * in for the heading, the actions and the settings when CardSettingsScreen finds the card
 * preordered. It offers no action, and takes only the look of the card from the store.
 */
import { useSelector } from 'react-redux';
import { selectIsExtendedOffer } from '@/business/corporate/corporateSelectors';
import { useTranslation } from '@/core/texts/I18n';
import { Bold } from '@/design-system/components/typography/Bold';
import { Typography } from '@/design-system/components/typography/Typography';
import { PageHeading } from '@/ui/pages/PageHeading';
import { PaymentCard } from '@/ui/pictures/PaymentCard';

/** A new card is on its way, in place of the cancelled one. */
export function PreorderedCard() {
  const { t } = useTranslation();
  const isBlack = useSelector(selectIsExtendedOffer);
  // The two parts of the delay are joined with nothing between them, because JSX drops the line
  // break. A space has to be in the translated texts themselves.
  return (
    <>
      <PaymentCard isBlack={isBlack} state="inEnvelope" size={210} />
      <PageHeading text={t('screens.cardSettings.cardPreordered.title')} />
      <Typography.Text
        text={t('screens.cardSettings.cardPreordered.desc')}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
      />
      <Typography.Text
        text={
          <>
            {t('screens.cardSettings.cardPreordered.orderDelay.part1')}
            <Bold>{t('screens.cardSettings.cardPreordered.orderDelay.part2')}</Bold>
          </>
        }
        family="MUKTA_REGULAR"
        weight="H4"
        centered
      />
    </>
  );
}

/*
 * Loads the limits of a card and draws one gauge for the month and one for the day. The amounts
 * are read from the card in the props, so fresh ones arrive when the parent passes on a new card.
 * getGauges turns the two limits into what is left, spent and at the top, and Loaded shows the
 * gauges once it has them. The ceiling of the month can be edited from here, that of the day
 * can't.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { fetchAccountLimits } from '@/business/bank/accounts/accountsActions';
import { fetchCardLimits } from '@/business/bank/cards/cardsActions';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { THEME } from '@/core/brand/theme';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { CeilingItem } from '@/ui/block/CeilingItem';
import { Loaded } from '@/ui/containers/Loaded';
import { Information } from '@/ui/icons/Information';
import { getGauges } from './getCeilings';

function SectionTitle({ title }: { title: string }) {
  return (
    <Typography.Text
      text={title.toUpperCase()}
      role="heading"
      family="MONTSERRAT_SEMIBOLD"
      weight="H6"
      color={THEME.info[400]}
      style={{ marginTop: 8 }}
    />
  );
}

/** The payment ceilings of a card, for the month and for the day. */
export function CeilingGauges({ card }: { card: Card }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const { id: cardId, accountId, limits } = card;
  const loading = useLoad(() => fetchCardLimits({ accountId, cardId }));
  // Sent beside the load of the card's limits: its progress and its outcome don't reach Loaded,
  // which follows fetchCardLimits. It runs again if the account changes.
  useEffect(() => {
    dispatch(fetchAccountLimits({ accountId }));
  }, [dispatch, accountId]);

  // Either one is undefined until the card carries that limit; getGauges then gives nothing at
  // all, even if the other is known.
  const monthly = limits.find(({ resourceId }) => resourceId === 'limitGlobal');
  const daily = limits.find(({ resourceId }) => resourceId === 'limitGlobalDaily');

  // The data comes after the spread, so it replaces any that the load itself carries. With 300
  // left for the month and 800 of 1000 left for the day, the day shows 300 left, 200 spent and 500
  // at the top.
  return (
    <Loaded {...loading} data={getGauges(monthly, daily)}>
      {({ month, day }) => (
        <>
          <SectionTitle title={t('screens.cardCeilings.summary.monthlyPaymentLimit')} />
          <CeilingItem
            value={month.left}
            leftValue={month.spent}
            rightValue={month.top}
            update={() => navigate('MODAL_CARD_CEILINGS_EDIT')}
          />
          <SectionTitle title={t('screens.cardCeilings.summary.dailyPaymentLimit')} />
          <CeilingItem
            value={day.left}
            leftValue={day.spent}
            rightValue={day.top}
            label={t('screens.cardCeilings.summary.leftToSpendToday')}
          />
          <Buttons.Ternary
            label={t('screens.cardCeilings.summary.moreInfoCeiling')}
            icon={Information}
            withoutSpacing
            onPress={() => navigate('MODAL_CARD_CEILINGS_DETAILS')}
          />
        </>
      )}
    </Loaded>
  );
}

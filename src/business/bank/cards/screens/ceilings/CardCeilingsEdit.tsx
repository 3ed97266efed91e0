/*
 * Lets the customer move the monthly payment ceiling of the current card along a slider and save
 * it. CardCeilingsEdit reads the card and its limit from the store and goes back when either can't
 * be used; otherwise it hands both to CeilingForm. The form takes its bounds from
 * getCeilingBounds, keeps the chosen ceiling in local state and sends it with updateCardLimits
 * when the button is pressed, so leaving earlier drops the choice.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AccountLimit } from '@/business/bank/accounts/accountsTypes';
import { hasAmounts } from '@/business/bank/accounts/hasAmounts';
import { updateCardLimits } from '@/business/bank/cards/cardsActions';
import { selectCurrentCard, selectCurrentCardLimitByResourceId } from '@/business/bank/cards/cardsSelectors';
import type { Card, CardLimit } from '@/business/bank/cards/cardsTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatCurrency, formatThousandSegments } from '@/core/format/amountFormat';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Slider } from '@/ui/forms/Slider';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { getCeilingBounds } from './getCeilings';

/**
 * Built once for the module, so useSelector gets the same function at each render. The month gauge
 * of CeilingGauges looks for the same resource.
 */
const selectMonthlyLimit = selectCurrentCardLimitByResourceId('limitGlobal');

type BoundProps = { amount: number; caption: string; align: 'flex-start' | 'flex-end' };

/** Flush with its end of the slider. */
function Bound({ amount, caption, align }: BoundProps) {
  return (
    <View style={{ alignItems: align }}>
      <Typography.Text
        text={formatCurrency(amount)}
        family="MUKTA_BOLD"
        weight="H5"
        color={THEME.info[600]}
      />
      <Typography.Text text={`(${caption})`} family="MUKTA_REGULAR" weight="H6" color={THEME.info[400]} />
    </View>
  );
}

/**
 * The value of a card limit can also be an on/off one, as behind the switches of CardSettingsList.
 * The form calculates with amounts, hence the rule of an AccountLimit, which the hasAmounts check
 * in CardCeilingsEdit vouches for.
 */
type CeilingFormProps = { card: Card; limit: CardLimit & Pick<AccountLimit, 'parametersRule'> };

function CeilingForm({ card, limit }: CeilingFormProps) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  // Worked out at mount and kept, since the setter isn't taken. With 3000 set, 1750 remaining and
  // a maximum of 5000, spent is 1250 and the slider runs from 1300 to 5000. Spent is value minus
  // remaining, so working it out again from a limit where only the value is new would shift it.
  const [{ spent, lowest, highest, step }] = useState(() => getCeilingBounds(limit));
  const [ceiling, setCeiling] = useState(limit.parametersRule.value);
  const [save, saving] = useAsync(
    () => {
      // Copies the rule and the limit, because both belong to the store. Their other fields go
      // along unchanged.
      const parametersRule = { ...limit.parametersRule, value: ceiling };
      return updateCardLimits({ accountId: card.accountId, limits: [{ ...limit, parametersRule }] });
    },
    // After a refusal too: the alert tells, and the gauge shows the former ceiling.
    { onSuccess: goBack },
  );
  useNoWayBack(saving);

  // The text under the left end is what is spent, not where the slider stops: 1250 is shown
  // although the ceiling falls no lower than 1300. The ",00" is fixed text, which fits whole
  // euros. The button stays disabled while the ceiling equals the one in force, so an unchanged
  // value isn't sent.
  return (
    <View style={{ flex: 1, justifyContent: 'space-between', padding: scaleUsingWidth(20) }}>
      <Typography.Text
        text={t('screens.cardCeilings.edit.subtitle')}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[500]}
        centered
      />
      <View style={{ gap: scaleUsingHeight(16) }}>
        <Typography.Text
          text={
            <>
              {formatThousandSegments(ceiling, ' ').concat(',00')}
              <Typography.Text text="€" family="MONTSERRAT_BOLD" weight="H3" color={THEME.info[600]} />
            </>
          }
          family="MONTSERRAT_BOLD"
          weight="H2"
          color={THEME.info[600]}
          centered
        />
        <View style={{ flexDirection: 'row' }}>
          <Slider
            label={t('screens.cardCeilings.edit.title')}
            value={ceiling}
            setValue={setCeiling}
            minimumValue={lowest}
            maximumValue={highest}
            step={step}
          />
        </View>
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <Bound amount={spent} caption={t('screens.cardCeilings.edit.amountSpent')} align="flex-start" />
          <Bound amount={highest} caption={t('screens.cardCeilings.edit.amountMax')} align="flex-end" />
        </View>
      </View>
      <Buttons.Primary
        label={t('common.validate')}
        loading={saving.isLoading}
        disabled={ceiling === limit.parametersRule.value}
        withoutSpacing
        noMargin
        onPress={save}
      />
    </View>
  );
}

/** Sets how much the card may pay in a month. */
export function CardCeilingsEdit() {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const card = useSelector(selectCurrentCard);
  const limit = useSelector(selectMonthlyLimit);
  const isMissing = !card || !hasAmounts(limit);
  // Going back is a side effect, so it waits until after the render, which shows nothing
  // meanwhile. It also closes the screen if the card or its amounts leave the store later. The
  // hook must stay above the early return, as hooks have to run in the same order at each render.
  useEffect(() => {
    if (isMissing) goBack();
  }, [isMissing, goBack]);
  if (isMissing) return null;

  return (
    <Modal backIcon={Cross}>
      <ModalHeader>
        <Typography.Text
          text={t('screens.cardCeilings.edit.title')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
        />
      </ModalHeader>
      <CeilingForm card={card} limit={limit} />
    </Modal>
  );
}

/*
 * Shows ceilings for cash withdrawals and for transfers in a modal. The withdrawal limits come
 * with the current card, while the transfer limits belong to its account and have their own
 * loading state, so the first block is readable before the second has arrived. Both kinds go
 * through getMaximum, which tells "no limit entry" from "amount not known", and Ceiling turns that
 * difference into text. Without a current card the modal goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { fetchAccountLimits } from '@/business/bank/accounts/accountsActions';
import { EnumAccountLimitId } from '@/business/bank/accounts/accountsConstants';
import { selectAccountLimits } from '@/business/bank/accounts/accountsSelectors';
import { selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatCurrency } from '@/core/format/amountFormat';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Message } from '@/ui/block/Message';
import { Loaded } from '@/ui/containers/Loaded';
import { AtmPaiement } from '@/ui/icons/AtmPaiement';
import { CashWithdraw } from '@/ui/icons/CashWithdraw';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';
import { BackgroundIcon } from '@/ui/list/BackgroundIcon';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';

/**
 * The part that account limits and card limits have in common, so one lookup serves both.
 */
type Limit = { resourceId: string; parametersRule?: { maximum?: number } };

/** Nothing may leave by a way for which there is no limit. One without its amount isn't known. */
function getMaximum(limits: Limit[], id: string): number | undefined {
  const limit = limits.find(({ resourceId }) => resourceId === id);
  // With no entry for the id the result is 0, which is shown as an amount. An entry without a
  // maximum gives undefined, which is shown as "-". One with a maximum of 500 gives 500. If an id
  // occurs twice, the first entry counts.
  return limit ? limit.parametersRule?.maximum : 0;
}

/**
 * The comparison with null also catches undefined but lets 0 through. A plain truth test would
 * show "-" for a ceiling of zero and so hide that nothing may leave.
 */
function Ceiling({ label, amount }: { label: string; amount?: number }) {
  return (
    <View>
      <Typography.Text text={label} family="MUKTA_REGULAR" weight="H5" color={THEME.info[400]} />
      <Typography.Text text={amount == null ? '-' : formatCurrency(amount)} family="MUKTA_BOLD" weight="H4" />
    </View>
  );
}

type BlockProps = { icon: ComponentType<IconProps>; title: string; children: ReactNode };

/**
 * The title has the role of a heading, so a screen reader can jump from one group of ceilings to
 * the next. The text column takes the width left beside the icon.
 */
function Block({ icon, title, children }: BlockProps) {
  return (
    <View style={{ flexDirection: 'row', gap: scaleUsingWidth(16) }}>
      <BackgroundIcon icon={icon} colorIcon={THEME.primary.default} backgroundColor={THEME.primary[90]} />
      <View style={{ flex: 1, gap: scaleUsingHeight(8) }}>
        <Typography.Text text={title} role="heading" family="MONTSERRAT_BOLD" weight="H4" />
        {children}
      </View>
    </View>
  );
}

/** Loaded here only when the page beneath hasn't got them. */
function TransferCeilings({ accountId }: { accountId: string }) {
  const { t } = useTranslation();
  const limits = useSelector(selectAccountLimits);
  // An empty list counts as loaded, since an array is truthy: nothing is requested, and both
  // ceilings are shown as zero. Only missing limits start a request.
  const loading = useLoad(() => fetchAccountLimits({ accountId }), { isNeeded: !limits });
  // The limits reach the children as an argument, so the lookups work on a list that is there and
  // need no check of their own.
  return (
    <Loaded {...loading} data={limits}>
      {(found) => (
        <>
          <Ceiling
            label={t('screens.cardCeilings.transfer.dailyLimit')}
            amount={getMaximum(found, EnumAccountLimitId.DAILY)}
          />
          <Ceiling
            label={t('screens.cardCeilings.transfer.monthlyLimit')}
            amount={getMaximum(found, EnumAccountLimitId.MONTHLY)}
          />
        </>
      )}
    </Loaded>
  );
}

/** The ceilings that can't be changed here. */
export function CardCeilingsDetails() {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const card = useSelector(selectCurrentCard);
  const isMissing = !card;
  // Leaving is an effect because navigation mustn't change during a render. It hangs on whether
  // there is a card, so new limits on the same card don't trigger it.
  useEffect(() => {
    if (isMissing) goBack();
  }, [isMissing, goBack]);
  // Nothing is drawn in the moment before the modal closes. Past this line the card is defined,
  // which the reads of its limits and account id rely on.
  if (isMissing) return null;

  return (
    <Modal backIcon={Cross}>
      <ModalHeader>
        <Typography.Text
          text={t('screens.cardCeilings.title')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
        />
      </ModalHeader>
      <ModalScrollView containerStyle={{ padding: scaleUsingWidth(20), gap: scaleUsingHeight(24) }}>
        <Block icon={AtmPaiement} title={t('screens.cardCeilings.atm.title')}>
          <Ceiling
            label={t('screens.cardCeilings.atm.leftToTakeToday')}
            amount={getMaximum(card.limits, 'limitATMDaily')}
          />
          <Ceiling
            label={t('screens.cardCeilings.atm.leftToTakeMonthly')}
            amount={getMaximum(card.limits, 'limitATM')}
          />
        </Block>
        <Block icon={CashWithdraw} title={t('screens.cardCeilings.transfer.title')}>
          <TransferCeilings accountId={card.accountId} />
        </Block>
        <Message
          variant="important"
          withIcon
          title={t('screens.cardCeilings.information.title')}
          content={t('screens.cardCeilings.information.desc')}
        />
      </ModalScrollView>
    </Modal>
  );
}

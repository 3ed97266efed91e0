import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { EnumAccountLimitId } from '@/business/bank/accounts/accountsConstants';
import { selectAccountLimits } from '@/business/bank/accounts/accountsSelectors';
import { selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatCurrency } from '@/core/format/amountFormat';
import { useTranslation } from '@/core/texts/I18n';
import { Text } from '@/design-system/components/typography/Text';
import { Message } from '@/ui/block/Message';
import { AtmPaiement } from '@/ui/icons/AtmPaiement';
import { CashWithdraw } from '@/ui/icons/CashWithdraw';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';
import { BackgroundIcon } from '@/ui/list/BackgroundIcon';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';

type Limit = { resourceId: string; parametersRule: { maximum?: number } };

const getMaximum = (limits: Limit[] | null, id: string) =>
  limits?.find(({ resourceId }) => resourceId === id)?.parametersRule.maximum ?? 0;

type BlockProps = {
  icon: ComponentType<IconProps>;
  title: string;
  ceilings: { label: string; amount: number }[];
};

function Block({ icon, title, ceilings }: BlockProps) {
  return (
    <View style={{ flexDirection: 'row', gap: scaleUsingWidth(16) }}>
      <BackgroundIcon icon={icon} iconSize={22} colorIcon={THEME.primary.default} />
      <View style={{ flex: 1, gap: scaleUsingHeight(8) }}>
        <Text text={title} role="heading" family="MONTSERRAT_BOLD" weight="H4" />
        {ceilings.map(({ label, amount }) => (
          <View key={label}>
            <Text text={label} family="MUKTA_REGULAR" weight="H5" color={THEME.info[400]} />
            <Text text={formatCurrency(amount)} family="MUKTA_BOLD" weight="H4" />
          </View>
        ))}
      </View>
    </View>
  );
}

/** The ceilings that can't be changed here. */
export function CardCeilingsDetails() {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const card = useSelector(selectCurrentCard);
  const accountLimits = useSelector(selectAccountLimits);
  const isMissing = !card;
  useEffect(() => {
    if (isMissing) goBack();
  }, [isMissing, goBack]);
  if (isMissing) return null;

  return (
    <Modal backIcon={Cross}>
      <ModalHeader>
        <Text text={t('screens.cardCeilings.title')} role="heading" family="MONTSERRAT_BOLD" weight="H4" />
      </ModalHeader>
      <ModalScrollView containerStyle={{ padding: scaleUsingWidth(20), gap: scaleUsingHeight(24) }}>
        <Block
          icon={AtmPaiement}
          title={t('screens.cardCeilings.atm.title')}
          ceilings={[
            {
              label: t('screens.cardCeilings.atm.leftToTakeToday'),
              amount: getMaximum(card.limits, 'limitATMDaily'),
            },
            {
              label: t('screens.cardCeilings.atm.leftToTakeMonthly'),
              amount: getMaximum(card.limits, 'limitATM'),
            },
          ]}
        />
        <Block
          icon={CashWithdraw}
          title={t('screens.cardCeilings.transfer.title')}
          ceilings={[
            {
              label: t('screens.cardCeilings.transfer.dailyLimit'),
              amount: getMaximum(accountLimits, EnumAccountLimitId.DAILY),
            },
            {
              label: t('screens.cardCeilings.transfer.monthlyLimit'),
              amount: getMaximum(accountLimits, EnumAccountLimitId.MONTHLY),
            },
          ]}
        />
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

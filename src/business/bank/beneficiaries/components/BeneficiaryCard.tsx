/*
 * Lists name, IBAN, BIC and bank in one card. The rows are first described as plain data, and the
 * look they have in common is added when they go to the list. `texts` chooses the group of the
 * labels, except for the bank, whose label is the same in both.
 */
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Account } from '@/ui/icons/Account';
import { Bank } from '@/ui/icons/Bank';
import { Deposit } from '@/ui/icons/Deposit';
import { Invoices } from '@/ui/icons/Invoices';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { List } from '@/ui/list/List';

type BeneficiaryCardProps = {
  /** The group of texts that holds the labels. */
  texts: 'beneficiaryDetails' | 'addBeneficiary';
  /**
   * Without a value, the rows of name, IBAN and BIC still stay in the list; only the bank's row
   * gets `hidden`.
   */
  nameAccount?: string;
  iban?: string;
  bic?: string;
  /** Missing when nothing is known of the bank. */
  bank?: { name?: string; address?: string; place: (string | undefined)[] };
};

/** All that is known of a beneficiary. */
export function BeneficiaryCard({ texts, nameAccount, iban, bic, bank }: BeneficiaryCardProps) {
  const { t } = useTranslation();
  // The bank's text drops what is missing at two levels. With the name "Bank", no address and the
  // place ["75001", undefined], the inner filter leaves "75001" and the outer one skips the
  // address, which makes two lines with no gap. An empty place joins to an empty text and is
  // dropped as well.
  const rows = [
    { id: 'name', icon: Account, iconSize: 24, label: t(`screens.${texts}.nameAccount`), desc: nameAccount },
    { id: 'iban', icon: Deposit, label: t(`screens.${texts}.iban`), desc: iban },
    { id: 'bic', icon: Invoices, label: t(`screens.${texts}.bic`), desc: bic },
    {
      id: 'bank',
      icon: Bank,
      label: t('screens.addBeneficiary.bank'),
      desc: [bank?.name, bank?.address, bank?.place.filter(Boolean).join(' ')].filter(Boolean).join('\n'),
      hidden: !bank,
    },
  ];
  // The inner list doesn't scroll, so a card taller than the screen needs a scrolling parent.
  return (
    <List.ListItemsContainer radius={16} shadowed>
      <Typography.Text
        text={t(`screens.${texts}.info`)}
        family="MONTSERRAT_BOLD"
        weight="H5"
        color={THEME.info[600]}
        style={{ marginTop: scaleUsingHeight(16), marginHorizontal: scaleUsingWidth(16) }}
      />
      <List.ListItems
        scrollEnabled={false}
        data={rows.map((row) => ({
          ...row,
          component: List.Item,
          arrow: false,
          variant: EnumListItemVariant.bigSubtitle,
        }))}
      />
    </List.ListItemsContainer>
  );
}

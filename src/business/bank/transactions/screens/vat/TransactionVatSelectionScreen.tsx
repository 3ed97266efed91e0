/*
 * Offers the default VAT rates as a list in which one press saves, followed by an entry that opens
 * the form for other rates. The VAT noted on the transaction decides which entry is marked. A
 * press on a rate computes the amount from the transaction and sends the update, while the last
 * entry only passes the transaction on.
 */
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { useSavedChoice } from '@/business/bank/transactions/hooks/useSavedChoice';
import { updateTransactionVat } from '@/business/bank/transactions/transactionsActions';
import { DEFAULT_VAT_RATES, getVatAmount, mapVatToPercentages } from '@/business/bank/transactions/vat';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { ButtonLoader } from '@/design-system/components/loaders/ButtonLoader';
import { Typography } from '@/design-system/components/typography/Typography';
import { RadioButtonList } from '@/ui/forms/RadioButtonList';
import { RightArrow } from '@/ui/icons/RightArrow';
import { WhitePage } from '@/ui/pages/WhitePage';

/** The usual rates, each saved by one press, and the way to any others. */
export function TransactionVatSelectionScreen({
  navigation,
  route: {
    params: { transaction },
  },
}: ScreenProps<'TRANSACTION_VAT_SELECTION'>) {
  const { t } = useTranslation();
  // The choice is sent as a list of exactly one line, also when the transaction held several
  // before.
  const { choose, saving } = useSavedChoice((rate: number) =>
    updateTransactionVat(transaction, [{ rate, amount: getVatAmount(transaction.amount, rate) }]),
  );
  const vat = transaction.complementaryInformations?.vat ?? [];
  // Only a single line can match a default rate. Two lines leave this undefined even if both rates
  // are in the list, and so count as custom.
  const usualRate = vat.length === 1 ? DEFAULT_VAT_RATES.find((rate) => rate === vat[0].rate) : undefined;
  // The comparison with `undefined` matters: a found rate of 0 is falsy, yet it is a usual rate.
  // Without any VAT line neither kind applies, and no entry is marked.
  const isCustom = vat.length > 0 && usualRate === undefined;

  // The mark follows the transaction of the route and the loader follows `saving`, so during a
  // save the two can be on different rates.
  const items = [
    ...DEFAULT_VAT_RATES.map((rate) => ({
      key: `${rate}`,
      label: `${rate}%`,
      note: '',
      isSelected: rate === usualRate,
      end: rate === saving && <ButtonLoader variant="secondary" />,
      onPress: () => choose(rate),
    })),
    {
      key: 'custom',
      label: t('screens.bankTransaction.transactionDebitVatSelection.customVat'),
      note: isCustom ? mapVatToPercentages(vat) : '',
      isSelected: isCustom,
      end: <RightArrow color={THEME.info[800]} />,
      // The form pops two screens after saving, which counts on its being opened directly on top
      // of this one.
      onPress: () => navigation.navigate('TRANSACTION_VAT_SELECTION_CUSTOM', { transaction }),
    },
  ];

  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <RadioButtonList
        scrollEnabled={false}
        data={items}
        style={{ width: '100%', padding: scaleUsingWidth(16) }}
        renderItem={({ item: { label, note, end } }) => (
          <View style={{ flexDirection: 'row', alignItems: 'center', minHeight: scaleUsingHeight(24) }}>
            <View style={{ flex: 1 }}>
              <Typography.Text text={label} family="MUKTA_BOLD" weight="H4" />
              {note ? (
                <Typography.Text text={note} family="MUKTA_REGULAR" weight="H5" color={THEME.info[400]} />
              ) : null}
            </View>
            {end}
          </View>
        )}
      />
    </WhitePage>
  );
}

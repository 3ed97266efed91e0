import { View } from 'react-native';
import { TransactionDebitCategoryIcon } from '@/business/bank/transactions/bookkeeping/TransactionDebitCategoryIcon';
import { EnumTransactionDebitCategoryLabel } from '@/business/bank/transactions/transactionsConstants';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Fonts } from '@/design-system/components/typography/Fonts';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { PICKER_HEIGHT, Picker } from '@/ui/forms/Picker';

const ITEMS = Object.values(EnumTransactionDebitCategoryLabel).map((value) => ({ label: value, value }));

const TEXT = {
  color: THEME.info[800],
  fontFamily: Fonts.FAMILIES.MUKTA_BOLD,
  fontSize: Fonts.SIZES.H4,
  paddingTop: scaleUsingHeight(12),
  paddingLeft: scaleUsingWidth(45),
  paddingRight: scaleUsingWidth(36),
};

type TransactionDebitCategoryInputProps = {
  category?: EnumTransactionDebitCategoryLabel;
  onChange: (category: EnumTransactionDebitCategoryLabel) => void;
};

export function TransactionDebitCategoryInput({ category, onChange }: TransactionDebitCategoryInputProps) {
  const { t } = useTranslation();
  return (
    <FieldWrapper>
      {/* The label always stands above the value. */}
      <FieldLabel value={category ?? ' '} withIcon>
        {t('screens.bankTransaction.accountingEntry.receiptVerification.categoryInput.label')}
      </FieldLabel>
      <Picker
        items={ITEMS}
        value={category}
        onValueChange={onChange}
        inputAndroidStyle={TEXT}
        inputIOSStyle={TEXT}
      />
      <View
        style={{
          position: 'absolute',
          top: 4,
          left: 0,
          width: PICKER_HEIGHT,
          height: PICKER_HEIGHT,
          alignItems: 'center',
          justifyContent: 'center',
          pointerEvents: 'none',
        }}
      >
        <TransactionDebitCategoryIcon category={category} color={THEME.black} />
      </View>
    </FieldWrapper>
  );
}

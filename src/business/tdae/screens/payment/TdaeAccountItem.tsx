/*
 * Shows one bank account as a radio option, with its name and formatted IBAN. It keeps no
 * selection of its own: the parent says whether it is selected and decides what a press does.
 */
import { View } from 'react-native';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useTdaeAccountName } from '@/business/tdae/hooks/useTdaeAccountName';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatIBAN } from '@/core/format/formatIBAN';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { RadioMark } from '@/ui/forms/RadioMark';

/**
 * The press handler gets no account passed to it, so the parent has to bind the account when it
 * creates the handler.
 */
type TdaeAccountItemProps = { account: BankAccount; isSelected: boolean; onPress: () => void };

export function TdaeAccountItem({ account, isSelected, onPress }: TdaeAccountItemProps) {
  const { primary, info, white } = THEME;
  const name = useTdaeAccountName(account.id);
  // The selection shows in the border, the background, the name and the mark, and aria-checked
  // tells it to screen readers. The IBAN is kept on one line and its font shrinks to fit, so that
  // its end isn't cut off on a narrow screen.
  return (
    <TouchableScale
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: scaleUsingWidth(12),
        padding: scaleUsingWidth(12),
        borderWidth: 1,
        borderRadius: 8,
        borderColor: isSelected ? primary.default : info[100],
        backgroundColor: isSelected ? primary[90] : white,
      }}
    >
      <RadioMark isFilled={isSelected} />
      <View style={{ flex: 1 }}>
        <Typography.Text
          text={name}
          family="MUKTA_BOLD"
          weight="H4"
          color={isSelected ? primary.default : info[800]}
        />
        <Typography.Text
          text={formatIBAN(account.iban)}
          family="MUKTA_REGULAR"
          weight="H5"
          numberOfLines={1}
          adjustsFontSizeToFit
        />
      </View>
    </TouchableScale>
  );
}

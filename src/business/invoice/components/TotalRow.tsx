/*
 * Draws one line of a sum, with the label at the left edge and the amount at the right. The amount
 * is handed over as a bare number, and its look is left to Price and the optional theme.
 */
import { View } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { type EnumPriceTheme, Price } from '@/design-system/components/typography/Price';
import { Typography } from '@/design-system/components/typography/Typography';

type TotalRowProps = { label: string; amount: number; theme?: keyof typeof EnumPriceTheme };

export const TotalRow = ({ label, amount, theme }: TotalRowProps) => (
  <View
    style={{
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: scaleUsingHeight(6),
    }}
  >
    <Typography.Text text={label} family="MONTSERRAT_BOLD" weight="H5" />
    <Price amount={amount} theme={theme} />
  </View>
);

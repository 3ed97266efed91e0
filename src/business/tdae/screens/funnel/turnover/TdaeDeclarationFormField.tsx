/*
 * Renders one amount with its label, its legend and the estimated turnover beneath. It keeps no
 * state: the value comes from the parent and each change goes back up. Label, field and legend get
 * the same status object, so they can't disagree about an error.
 */
import { View } from 'react-native';
import { formatNumberWithTaxFree } from '@/business/tdae/formatNumberWithTaxFree';
import type { EnumTdaeTurnoverTypes } from '@/business/tdae/tdaeConstants';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldLegend } from '@/ui/forms/FieldLegend';
import { FieldNumber } from '@/ui/forms/FieldNumber';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';

const GROUP = 'screens.services.urssaf.declaration.form';

type TdaeDeclarationFormFieldProps = {
  turnoverType: EnumTdaeTurnoverTypes;
  /**
   * May have a fraction: 12.5 is shown as it is, with the error, and is not rounded here.
   */
  value: number;
  /**
   * Left out and 0 mean the same: the line with the estimate is not visible.
   */
  turnoverEstimateAmount?: number;
  /**
   * Gets the type along with the amount, so the form can give the same setter to every field.
   */
  onValueChange: (type: EnumTdaeTurnoverTypes, value: number) => void;
  onBlur: () => void;
};

/** The turnover of one type, in whole euros. */
export function TdaeDeclarationFormField({
  turnoverType,
  value,
  turnoverEstimateAmount = 0,
  onValueChange,
  onBlur,
}: TdaeDeclarationFormFieldProps) {
  const { t } = useTranslation();
  const label = `${t(`${GROUP}.${turnoverType}`)} (${t(`${GROUP}.noTax.acronym`).toUpperCase()})`;
  // Also one that it opens with keeps the customer from going on.
  const status = { touched: true, error: Number.isInteger(value) ? undefined : t(`${GROUP}.wholeEuros`) };
  // An amount reported as undefined becomes 0, which keeps the value a number and counts as whole.
  // The hidden estimate is only transparent, so aria-hidden is needed as well, or a screen reader
  // would still read out an amount of zero.
  return (
    <View style={{ marginBottom: scaleUsingHeight(8) }}>
      <FieldWrapper>
        <FieldLabel {...status} value={value}>
          {label}
        </FieldLabel>
        <FieldNumber
          {...status}
          testID={turnoverType}
          value={value}
          suffix=" €"
          isGroupedFromStart
          keyboardType="number-pad"
          returnKeyType="done"
          autoCapitalize="none"
          maxLength={150}
          onValueChange={(amount = 0) => onValueChange(turnoverType, amount)}
          onBlur={onBlur}
        />
        <FieldLegend {...status} />
      </FieldWrapper>
      <Typography.Text
        text={`${t(`${GROUP}.bankOrAggregated.turnoverEstimate`)} ${formatNumberWithTaxFree(turnoverEstimateAmount)}`}
        family="MUKTA_REGULAR"
        weight="H5"
        // Without an estimate the line keeps its place.
        aria-hidden={!turnoverEstimateAmount}
        style={{ opacity: turnoverEstimateAmount ? 1 : 0 }}
      />
    </View>
  );
}

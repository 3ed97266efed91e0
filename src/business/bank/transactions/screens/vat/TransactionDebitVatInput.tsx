/*
 * Edits one VAT line as two number fields, rate and amount, with a bin beside them where it can be
 * deleted. It keeps no values: a change is handed up as a whole new line, and the parent hands the
 * result back. The parent also decides on the bin and on the room for it, as both depend on the
 * other lines.
 */
import type { ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { DraftVatLine } from '@/business/bank/transactions/vat';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldLegend } from '@/ui/forms/FieldLegend';
import { FieldNumber } from '@/ui/forms/FieldNumber';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { DeleteTrash } from '@/ui/icons/DeleteTrash';

/**
 * Each name is a key of the line, of its errors and of the translations, so the three must keep
 * the same names.
 */
const FIELDS = [
  { name: 'rate', suffix: '%' },
  { name: 'amount', suffix: '€' },
] as const;

type TransactionDebitVatInputProps = {
  line: DraftVatLine;
  errors?: Partial<Record<keyof DraftVatLine, { message?: string }>>;
  /**
   * Gets a copy with one field changed: from a rate of 20 and an amount of 5, typing 10 as the
   * rate gives 10 and 5. Fitting the amount to the rate is left to the parent.
   */
  onChange: (line: DraftVatLine) => void;
  /** Without it the line can't be deleted. */
  onDelete?: () => void;
  /** Keeps the fields under those of the other lines. */
  hasPlaceForBin: boolean;
};

/**
 * The box is drawn even when there is no bin in it. Without it, the fields of a line that can't be
 * deleted would be wider than those of the others.
 */
const BIN: ViewStyle = { width: scaleUsingWidth(24), height: scaleUsingWidth(58), justifyContent: 'center' };

/** One rate and what it comes to. */
export function TransactionDebitVatInput({
  line,
  errors,
  onChange,
  onDelete,
  hasPlaceForBin,
}: TransactionDebitVatInputProps) {
  const { t } = useTranslation();
  // Disables the bin here; the fields aren't given it.
  const isHeld = useIsHeld();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'flex-start', gap: scaleUsingWidth(8) }}>
      {FIELDS.map(({ name, suffix }) => {
        // Counts as touched from the start, so an error needn't wait until somebody has been in
        // the field.
        const status = { error: errors?.[name]?.message, touched: true };
        // A value equal to the line's is not reported. Otherwise a field that merely repeats its
        // value would make a new line and have the form marked as changed and validated again.
        return (
          <View key={name} style={{ flex: 1 }}>
            <FieldWrapper>
              {/* The unit already stands in the field. */}
              <FieldLabel {...status} value={suffix}>
                {t(`screens.bankTransaction.accountingEntry.receiptVerification.vatInput.${name}.label`)}
              </FieldLabel>
              <FieldNumber
                {...status}
                suffix={suffix}
                value={line[name]}
                onValueChange={(value) => value !== line[name] && onChange({ ...line, [name]: value })}
              />
            </FieldWrapper>
            {/* Outside the field, or it would keep silent while one types. */}
            <FieldLegend {...status} />
          </View>
        );
      })}
      {hasPlaceForBin && (
        <View style={BIN}>
          {onDelete && (
            <Buttons.Icon
              icon={<DeleteTrash color={THEME.danger.default} />}
              label={t('screens.bankTransaction.accountingEntry.receiptVerification.vatSection.deleteVat')}
              disabled={isHeld}
              onPress={onDelete}
            />
          )}
        </View>
      )}
    </View>
  );
}

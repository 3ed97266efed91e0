/*
 * Lists the VAT lines of the surrounding form and lets them be edited, added up to a limit and
 * deleted. The lines live in the form, not here: they are watched, and typing, adding and deleting
 * all pass through change, which writes the whole list back. It must stand inside a FormProvider
 * whose form has a vat list. The transaction is needed for its amount, from which a single line's
 * VAT is worked out.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { type DraftVatLine, getVatAmount, MAX_VAT_LINES } from '@/business/bank/transactions/vat';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useIsHeld } from '@/core/navigation/pageHold';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Message } from '@/ui/block/Message';
import { Plus } from '@/ui/icons/Plus';
import { FrontPage } from '@/ui/navigation/TouchRest';
import { HelpTips } from '@/ui/tooltip/HelpTips';
import { TransactionDebitVatInput } from './TransactionDebitVatInput';

type TransactionDebitVatSectionProps = { transaction: BankTransaction; showNoVatFoundMessage?: boolean };

/** The VAT lines of the form around it. */
export function TransactionDebitVatSection({
  transaction,
  showNoVatFoundMessage = false,
}: TransactionDebitVatSectionProps) {
  const { t } = useTranslation();
  const isHeld = useIsHeld();
  const {
    control,
    setValue,
    formState: { errors },
  } = useFormContext<{ vat: DraftVatLine[] }>();
  // The same objects are compared by identity when a line is edited or deleted, so two lines with
  // equal values are still told apart.
  const lines = useWatch({ control, name: 'vat' });

  /** A single line's amount follows from its rate, until somebody types another one. */
  function change(next: DraftVatLine[]) {
    // Needs at least one line. That holds, as the first line has no bin, editing keeps the count
    // and adding makes it larger.
    const [{ rate }] = next;
    // A lone line going from a rate of 20 to 10 is filled, and so is the one left of two. With
    // only its amount changed the rate is equal, and what was typed stays. From an empty list the
    // count differs, so lines[0] isn't read. Two or more lines are kept as typed.
    const isFilled = next.length === 1 && (lines.length !== 1 || rate !== lines[0].rate);
    // Asks for undefined rather than for a falsy rate: a rate of 0 is a real one and gets its
    // amount, while an empty field leaves the amount empty.
    const amount = rate === undefined ? undefined : getVatAmount(transaction.amount, rate);
    // The list is written as a whole and validated at once, so the errors, which are matched to
    // the lines by index, belong to the new order.
    setValue('vat', isFilled ? [{ rate, amount }] : next, { shouldDirty: true, shouldValidate: true });
  }

  // A new line starts as an empty object. Added to an empty list it passes through the filling
  // with no rate and so gets no amount; added to others it leaves theirs alone. The room for a bin
  // comes with the second line, for the first one too, so that the fields stay aligned.
  return (
    <View style={{ gap: scaleUsingHeight(8), paddingVertical: scaleUsingHeight(8) }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(8), zIndex: 1 }}>
        <Typography.Text
          text={t('screens.bankTransaction.accountingEntry.receiptVerification.vatSection.title')}
          family="MUKTA_BOLD"
          weight="H4"
        />
        <HelpTips
          text={t('screens.bankTransaction.accountingEntry.receiptVerification.vatSection.helpTips')}
        />
      </View>
      {showNoVatFoundMessage && (
        <Message
          variant="important"
          title={t('screens.bankTransaction.accountingEntry.receiptVerification.vatSection.noVatFound.title')}
          content={t(
            'screens.bankTransaction.accountingEntry.receiptVerification.vatSection.noVatFound.content',
          )}
        />
      )}
      {/* A double tap on a bin would also delete the next line, which moves up to that place. */}
      <FrontPage pageKey={String(lines.length)} />
      {lines.map((line, index) => (
        <TransactionDebitVatInput
          key={index}
          line={line}
          errors={errors.vat?.[index]}
          hasPlaceForBin={lines.length > 1}
          onChange={(changed) => change(lines.map((each) => (each === line ? changed : each)))}
          onDelete={index > 0 ? () => change(lines.filter((each) => each !== line)) : undefined}
        />
      ))}
      {lines.length < MAX_VAT_LINES && (
        <Buttons.Ternary
          label={t('screens.bankTransaction.accountingEntry.receiptVerification.vatSection.addVat')}
          icon={Plus}
          withoutSpacing
          disabled={isHeld}
          style={{ alignSelf: 'flex-start' }}
          onPress={() => change([...lines, {}])}
        />
      )}
    </View>
  );
}

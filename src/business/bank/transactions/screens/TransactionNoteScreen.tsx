/*
 * Edits the note of a transaction in a form with a single field, filled at first with the note of
 * the route's transaction. useSavingForm gets the schema, the action that saves, and what follows:
 * back to the former screen on success, an alert on failure.
 */
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { updateTransactionNote } from '@/business/bank/transactions/transactionsActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FormTextField } from '@/ui/forms/FormTextField';
import { object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { WhitePage } from '@/ui/pages/WhitePage';

/**
 * Shared by the schema and the field, so that the limit while typing agrees with the check: 150
 * characters pass, 151 don't.
 */
const MAX_LENGTH = 150;
/**
 * The note isn't required, as an empty text has to pass for a note to be removed.
 */
const SCHEMA = object({ note: string().max(MAX_LENGTH) });

/** A free text on a transaction. An empty one takes the note away. */
export function TransactionNoteScreen({
  navigation,
  route: {
    params: { transaction },
  },
}: ScreenProps<'TRANSACTION_NOTE'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Missing notes and missing note both become an empty text, so the field starts with a string in
  // either case.
  const { control, submit, isSaving, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues: { note: transaction.complementaryInformations?.note ?? '' },
    // Only makes the action; sending it and following its outcome is left to useSavingForm.
    save: ({ note }) => updateTransactionNote(transaction, note),
    // Leaving only after a success keeps the typed text on the screen when saving fails, for
    // another try.
    onSuccess: () => navigation.goBack(),
    // In place of the general one that every failed change shows.
    onError: () =>
      dispatch(
        setAlertMessage({
          type: EnumTypeAlert.Error,
          title: t('screens.bankTransaction.transactionNote.alert.error.title'),
          message: t('screens.bankTransaction.transactionNote.alert.error.content'),
        }),
      ),
  });

  // The field shows no error when empty, in line with the schema. Spare height goes between the
  // field and the button, which stays disabled until the form says it can be submitted.
  return (
    <WhitePage
      headerSize="large"
      outsideTabNavigation
      backgroundColor={THEME.info[90]}
      style={{ alignItems: 'stretch' }}
    >
      <KeyboardAwareScrollViewWrapper
        scrollEnabled={false}
        backgroundColor=""
        contentContainerStyle={{
          justifyContent: 'space-between',
          paddingTop: scaleUsingHeight(16),
          paddingHorizontal: scaleUsingWidth(16),
          paddingBottom: scaleUsingHeight(24),
        }}
      >
        <FormTextField
          control={control}
          name="note"
          label={t('screens.bankTransaction.transactionNote.noteInput.label')}
          isErrorShownWhenEmpty={false}
          withCounter
          maxLength={MAX_LENGTH}
          multiline
          multilineMinHeight={scaleUsingHeight(120)}
          autoComplete="off"
          enablesReturnKeyAutomatically
        />
        <Buttons.Primary
          label={t('screens.bankTransaction.transactionNote.cta.label')}
          withoutSpacing
          noMargin
          disabled={!canSubmit}
          loading={isSaving}
          onPress={submit}
        />
      </KeyboardAwareScrollViewWrapper>
    </WhitePage>
  );
}

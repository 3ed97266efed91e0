import { useController } from 'react-hook-form';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { object, string } from 'yup';
import type { ScreenProps } from '@/app/routes/records';
import { updateTransactionNote } from '@/business/bank/transactions/transactionsActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldLegend } from '@/ui/forms/FieldLegend';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { WhitePage } from '@/ui/pages/WhitePage';

const MAX_LENGTH = 150;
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
  const { control, submit, isSaving, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues: { note: transaction.complementaryInformations?.note ?? '' },
    save: ({ note }) => updateTransactionNote(transaction, note),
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
  const { field, fieldState } = useController({ control, name: 'note' });
  const status = {
    value: field.value,
    error: fieldState.error?.message,
    touched: fieldState.isTouched && field.value !== '',
  };

  return (
    <WhitePage headerSize="large" outsideTabNavigation backgroundColor={THEME.info[90]}>
      <KeyboardAwareScrollViewWrapper
        scrollEnabled={false}
        backgroundColor=""
        style={{ width: '100%' }}
        contentContainerStyle={{
          justifyContent: 'space-between',
          paddingTop: scaleUsingHeight(16),
          paddingHorizontal: scaleUsingWidth(16),
          paddingBottom: scaleUsingHeight(24),
        }}
      >
        <View>
          <FieldWrapper>
            <FieldLabel {...status}>
              {t('screens.bankTransaction.transactionNote.noteInput.label')}
            </FieldLabel>
            <FieldTextInput
              {...status}
              multiline
              multilineMinHeight={scaleUsingHeight(120)}
              autoComplete="off"
              enablesReturnKeyAutomatically
              maxLength={MAX_LENGTH}
              inputRef={field.ref}
              onChangeText={field.onChange}
              onBlur={field.onBlur}
            />
            <FieldLegend {...status} maxLength={MAX_LENGTH} />
          </FieldWrapper>
        </View>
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

/*
 * Lets the customer ask for one month's statement of the account given by the route, to be sent by
 * e-mail. One form holds both values: the month picker writes into it through form.setValue, the
 * e-mail field through control. On submit, the values go to exportTransactionsAdvanced together
 * with the account. The outcome ends in the handlers of useExportAlerts: success leaves the
 * screen, an error keeps it open.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { getMonthsBefore } from '@/business/bank/transactions/exportMonths';
import { exportTransactionsAdvanced } from '@/business/bank/transactions/transactionsActions';
import { emailSchema } from '@/business/user/emailSchema';
import { selectSignInForm } from '@/business/user/userSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Message } from '@/ui/block/Message';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { WhitePage } from '@/ui/pages/WhitePage';
import { ExportEmailInput } from './ExportEmailInput';
import { SelectMonthInput } from './SelectMonthInput';
import { useExportAlerts } from './useExportAlerts';

/**
 * Nothing here ties the month to a date format, yet save passes it to new Date, and toISOString
 * throws on a date it cannot read. Whatever is put in this field must therefore be parseable.
 */
const SCHEMA = object({ month: string(), email: emailSchema });

/** The same for an account of another bank, whose statements that bank makes. */
export function AdvancedExportTavixScreen({
  route: {
    params: { account },
  },
}: ScreenProps<'BANK_TAVIX_ADVANCED_EXPORT'>) {
  const { t } = useTranslation();
  const { email } = useSelector(selectSignInForm);
  const { onSent, onError } = useExportAlerts();
  // The month starts as the present moment, so a customer who never touches the picker still
  // submits a valid date.
  const { form, control, submit, saving, isSaving, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues: { month: new Date().toISOString(), email },
    // Brings the month to a full ISO timestamp whatever form the picker gave it: '2024-03-01'
    // becomes '2024-03-01T00:00:00.000Z'.
    save: (values) =>
      exportTransactionsAdvanced({
        email: values.email,
        date: new Date(values.month).toISOString(),
        account,
      }),
    onSuccess: onSent,
    onError,
  });
  useNoWayBack(saving);
  // The picker isn't bound through control, so this subscription is what brings a value set by
  // form.setValue back to it.
  const month = useWatch({ control, name: 'month' });
  // The date of the first transaction wins as the lower bound of the picker. Without it the bound
  // is derived from createdAt, and with neither there is none.
  const { createdAt, firstTransactionDate } = account;

  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}
      >
        <Message
          variant="important"
          title={t('screens.bankTavixExport.message.title')}
          content={t('screens.bankTavixExport.message.content')}
        />
        <View>
          <Typography.Text
            text={t('screens.exportCommon.monthToExport.label')}
            family="MUKTA_BOLD"
            weight="H4"
          />
          <SelectMonthInput
            month={month}
            minDate={firstTransactionDate ?? (createdAt && getMonthsBefore(createdAt, 3))}
            onValueChange={(chosen) => form.setValue('month', chosen)}
          />
        </View>
        <View>
          <Typography.Text text={t('screens.exportCommon.email.label')} family="MUKTA_BOLD" weight="H4" />
          <ExportEmailInput control={control} />
        </View>
      </KeyboardAwareScrollViewWrapper>
      <Buttons.Primary
        label={t('screens.bankTavixExport.cta')}
        disabled={!canSubmit}
        loading={isSaving}
        onPress={submit}
        style={{ marginTop: scaleUsingHeight(8) }}
      />
    </WhitePage>
  );
}

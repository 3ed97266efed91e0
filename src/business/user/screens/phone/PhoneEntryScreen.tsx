/*
 * Lays out the step that asks for a phone number, while `useUpdatePhoneNumberForm` holds the
 * value, the error and the sending. Field and button only report to that form: edits go to
 * `setPhone`, leaving the field to `touch`, and both the done key and the button to `submit`.
 * During the sending the field is locked and the button shows its loading state.
 */
import { useUpdatePhoneNumberForm } from '@/business/user/hooks/useUpdatePhoneNumberForm';
import { EnumSignupPhoneNumberEntry } from '@/business/user/signupTestIds';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Message } from '@/ui/block/Message';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FieldLegend } from '@/ui/forms/FieldLegend';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { PageHeading } from '@/ui/pages/PageHeading';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { FieldPhone } from './FieldPhone';

/** Asks for the number that the SMS code goes to. */
export function PhoneEntryScreen(props: StepPageProps) {
  const { t } = useTranslation();
  const form = useUpdatePhoneNumberForm(props);
  // Shared by the field and the legend, so that the coloured border and the error text go by the
  // same state.
  const status = { error: form.error, touched: form.touched };

  // The field is mounted only once the form is ready. `autoFocus` works at mounting, so the
  // keyboard comes up together with the field, not before it.
  return (
    <KeyboardAwareScrollViewWrapper
      contentContainerStyle={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(16) }}
    >
      <PageHeading
        text={t('phoneVerification.phoneEntry.headline')}
        testID={EnumSignupPhoneNumberEntry.title}
      />
      <Message withIcon content={t('phoneVerification.phoneEntry.infos')} />
      {form.isReady && (
        <FieldWrapper>
          <FieldPhone
            {...status}
            value={form.phone}
            onChange={form.setPhone}
            autoFocus
            editable={!form.processing}
            onBlur={form.touch}
            onSubmitEditing={form.submit}
            testID={EnumSignupPhoneNumberEntry.phoneNumberInput}
            pickerTestID={EnumSignupPhoneNumberEntry.countryCodePicker}
          />
          <FieldLegend {...status} />
        </FieldWrapper>
      )}
      <Buttons.Primary
        label={t('phoneVerification.phoneEntry.send')}
        withoutSpacing
        disabled={!form.canSubmit}
        loading={form.processing}
        onPress={form.submit}
        testID={EnumSignupPhoneNumberEntry.sendCodeBtn}
      />
    </KeyboardAwareScrollViewWrapper>
  );
}

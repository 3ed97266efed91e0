/*
 * Renders the e-mail field of an export form, bound through the caller's control, so the rules for
 * a valid address stay in that form's schema.
 */
import type { Control, FieldPath, FieldValues } from 'react-hook-form';
import { useTranslation } from '@/core/texts/I18n';
import { FormTextField } from '@/ui/forms/FormTextField';
import { Email } from '@/ui/icons/Email';

/**
 * Kept outside the component so that each render passes the same object.
 */
const ICON = { component: Email, size: 24 };

type ExportEmailInputProps<Values extends FieldValues> = {
  control: Control<Values>;
  isErrorShownWhenEmpty?: boolean;
};

/** Who gets the accounting export. */
export function ExportEmailInput<Values extends FieldValues & { email: string }>({
  control,
  isErrorShownWhenEmpty,
}: ExportEmailInputProps<Values>) {
  // TypeScript can't prove that 'email' is a path of a still generic Values, hence the cast on the
  // name below.
  const { t } = useTranslation();
  return (
    <FormTextField
      control={control}
      name={'email' as FieldPath<Values>}
      label={t('screens.exportCommon.email.inputLabel')}
      helper={t('screens.exportCommon.email.helper')}
      isErrorShownWhenEmpty={isErrorShownWhenEmpty}
      icon={ICON}
      keyboardType="email-address"
      autoCapitalize="none"
      returnKeyType="done"
      maxLength={150}
    />
  );
}

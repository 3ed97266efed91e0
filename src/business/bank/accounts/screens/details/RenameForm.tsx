/*
 * Edits a name in a form of its own and hands the text to onSubmit. Both ways of submitting pass
 * through handleSubmit, and there are no rules that could hold the text back, apart from the
 * field's limit of 100 characters.
 */
import { useForm } from 'react-hook-form';
import { THEME } from '@/core/brand/theme';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { FormTextField } from '@/ui/forms/FormTextField';

type RenameFormProps = { name: string; onSubmit: (name: string) => void };

/** Any name will do, also none. The button closes the details; the keyboard's own key leads to them. */
export function RenameForm({ name, onSubmit }: RenameFormProps) {
  const { t } = useTranslation();
  // The defaults are read when the form appears; a name that changes afterwards doesn't overwrite
  // what is being typed.
  const { control, handleSubmit } = useForm({ defaultValues: { name } });
  return (
    <>
      <Typography.Text
        text={t('screens.accountDetails.editAccount')}
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H5"
        color={THEME.info[500]}
        centered
        style={{ textTransform: 'uppercase' }}
      />
      <FormTextField
        control={control}
        name="name"
        label={t('screens.accountDetails.accountName')}
        withLegend={false}
        autoFocus
        maxLength={100}
        autoCapitalize="sentences"
        returnKeyType="done"
        enablesReturnKeyAutomatically
        onSubmitEditing={handleSubmit((values) => onSubmit(values.name))}
      />
      <Buttons.Primary
        label={t('common.validate')}
        withoutSpacing
        onPress={handleSubmit((values) => {
          // The name is handed over first, so that saving has begun before the details close.
          onSubmit(values.name);
          goBackWithRef();
        })}
      />
    </>
  );
}

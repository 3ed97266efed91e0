import { yupResolver } from '@hookform/resolvers/yup';
import type { UnknownAction } from '@reduxjs/toolkit';
import { type DefaultValues, type FieldValues, type Path, type UseFormProps, useForm } from 'react-hook-form';
import type { ObjectSchema } from 'yup';
import { isCustomError } from '@/core/errors/logging';
import { useHold } from '@/core/navigation/pageHold';
import { useAsync } from '@/core/sagas/useAsync';

/** The names of the fields that a schema checks have to be those of the form. */
type Checks<Values, Checked> = { [Name in keyof Checked]: Name extends keyof Values ? unknown : never };

type SavingFormOptions<Values extends FieldValues, Result, Checked extends Checks<Values, Checked>> = {
  schema?: ObjectSchema<Checked>;
  defaultValues: Values;
  /** When the fields are checked; at every change, unless told otherwise. */
  mode?: UseFormProps<Values>['mode'];
  /** What saves the values: an action whose saga is waited for, a promise, or nothing to wait for. */
  save: ((values: Values) => UnknownAction | Promise<Result>) | ((values: Values) => void);
  onSuccess?: (result: Result) => unknown;
  onError?: (error: unknown) => unknown;
};

/**
 * A form that is checked and saved once at a time. Its fields are held meanwhile, and keep what was typed when that
 * fails. What the server says of single fields shows at these fields. `saving` is for `useNoWayBack`.
 */
export function useSavingForm<Values extends FieldValues, Result, Checked extends Checks<Values, Checked>>({
  schema,
  defaultValues,
  mode = 'onChange',
  save,
  onSuccess,
  onError,
}: SavingFormOptions<Values, Result, Checked>) {
  const form = useForm<Values>({
    mode,
    // A field shows no error while somebody types in it.
    shouldFocusError: false,
    defaultValues: defaultValues as DefaultValues<Values>,
    // The schema is written beside the values that it checks.
    resolver: schema && (yupResolver(schema) as unknown as UseFormProps<Values>['resolver']),
  });

  function showRefusal(error: unknown) {
    const messages = (isCustomError(error) && error.data) || {};
    for (const [name, message] of Object.entries(messages)) {
      if (name in form.getValues()) form.setError(name as Path<Values>, { message: String(message) });
    }
    return onError?.(error);
  }
  const [run, saving] = useAsync(
    (values: Values) => (save(values) as Promise<Result> | undefined) ?? Promise.resolve(undefined as Result),
    {
      onSuccess,
      onError: showRefusal,
    },
  );

  useHold(saving.isLoading);

  return {
    form,
    control: form.control,
    /** Checks first: the errors of a form that can't be saved show up. */
    submit: form.handleSubmit(async (values) => void (await run(values))),
    saving,
    isSaving: saving.isLoading,
    canSubmit: form.formState.isValid,
  };
}

/*
 * Lets the user pick a month and one of two kinds of export, then starts the matching action. The
 * form holds the choices, and useWatch brings them into the render, where they decide which steps,
 * texts and button appear. choose keeps the two kinds apart and moves the header's progress bar.
 * On submission, save goes by exportAdvanced: either an export with an email address, or a
 * statement once the storage permission has been dealt with.
 */
import { useWatch } from 'react-hook-form';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { toDay } from '@/business/bank/transactions/exportMonths';
import {
  exportTransactionsAdvanced,
  exportTransactionsSimple,
} from '@/business/bank/transactions/transactionsActions';
import { emailSchema } from '@/business/user/emailSchema';
import { selectSignInForm } from '@/business/user/userSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { grantExternalStoragePermission } from '@/core/sagas/useDownloadFileSaga';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { boolean, object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { Ok } from '@/ui/icons/Ok';
import { WhitePage } from '@/ui/pages/WhitePage';
import { Stepper } from '@/ui/stepper/Stepper';
import { ADVANCED_EXPORT_DEFAULT_PROGRESS_BAR_PERCENT, AdvancedExportHeader } from './AdvancedExportHeader';
import { ExportEmailInput } from './ExportEmailInput';
import { ExportTypeInput } from './ExportTypeInput';
import { SelectMonthInput } from './SelectMonthInput';
import { useExportAlerts } from './useExportAlerts';

/**
 * Both kinds may be false, as at the start; choose sees to it that they aren't both true.
 */
type Values = { month: string; exportSimple: boolean; exportAdvanced: boolean; email: string };

/**
 * Asks for one kind at least, and holds the email to emailSchema only for the advanced one. With
 * both kinds false, exportSimple has to be true and fails; with exportAdvanced true, it may be
 * false. A wrong address doesn't block a statement, whose form doesn't show the email.
 */
const ADVANCED_EXPORT_VALIDATION_SCHEMA = object({
  month: string(),
  exportSimple: boolean().when('exportAdvanced', ([isOther], kind) => (isOther ? kind : kind.isTrue())),
  email: string().when('exportAdvanced', ([isSent], email) => (isSent ? emailSchema : email)),
});

/**
 * Spread into a step's props. The const assertion keeps 'done' as a literal type instead of a
 * plain string.
 */
const DONE = { state: 'done', iconProps: { Icon: Ok } } as const;
const ONGOING = { state: 'ongoing', iconProps: { iconText: '...' } } as const;

/** Takes a month of the own account out of the application: as a statement, or as a file for the accountant. */
export function AdvancedExportScreen({
  navigation,
  route: {
    params: { account },
  },
}: ScreenProps<'BANK_ZELTO_ADVANCED_EXPORT'>) {
  const { t } = useTranslation();
  const { email } = useSelector(selectSignInForm);
  const dispatchPromise = useDispatchPromise();
  const { onSent, onError } = useExportAlerts();

  async function downloadStatement(month: Date) {
    // If this rejects, the export isn't dispatched and the submission fails.
    await grantExternalStoragePermission();
    return dispatchPromise(exportTransactionsSimple(month));
  }

  const { form, control, submit, saving, isSaving, canSubmit } = useSavingForm({
    schema: ADVANCED_EXPORT_VALIDATION_SCHEMA,
    defaultValues: { month: toDay(new Date()), exportSimple: false, exportAdvanced: false, email },
    // Gives either an action still to be sent or, for a statement, the promise of work already
    // begun, as the permission has to come first.
    save(values) {
      // The form keeps the month as text; the statement takes a Date, the advanced export an ISO
      // string.
      const date = new Date(values.month);
      return values.exportAdvanced
        ? exportTransactionsAdvanced({ email: values.email, date: date.toISOString(), account })
        : downloadStatement(date);
    },
    // Asks the form for the kind, as the watched values are declared further down and belong to
    // one render.
    onSuccess(): void {
      // A statement opens by itself.
      if (form.getValues('exportAdvanced')) onSent();
    },
    onError,
  });
  // useWatch types each field as possibly undefined; the cast relies on defaultValues filling them
  // all.
  const values = useWatch({ control }) as Values;
  // Overrides isLoading from saving, so that for this hook a statement being saved doesn't count
  // as loading.
  useNoWayBack({ ...saving, isLoading: isSaving && values.exportAdvanced });

  // Only choosing clears the other kind. From simple, choosing advanced gives false and true with
  // progress 1; switching advanced off again gives false and false with progress 0.24.
  function choose(kind: 'exportSimple' | 'exportAdvanced', isChosen: boolean) {
    const other = kind === 'exportSimple' ? 'exportAdvanced' : 'exportSimple';
    form.setValue(kind, isChosen);
    if (isChosen) form.setValue(other, false);
    // The rules for exportSimple and email depend on exportAdvanced, so the whole form is
    // validated, and only after both values are set.
    form.trigger();
    const percent = isChosen ? 1 : ADVANCED_EXPORT_DEFAULT_PROGRESS_BAR_PERCENT;
    // The header is drawn by the navigator, outside this component's output, so the new share
    // reaches it through the screen's options.
    navigation.setOptions({ header: () => <AdvancedExportHeader percent={percent} /> });
  }

  const isChosen = values.exportSimple || values.exportAdvanced;
  // Also 'simple' when nothing is chosen, which doesn't show: the button that uses it appears only
  // with isChosen.
  const kind = values.exportAdvanced ? 'advanced' : 'simple';
  // The month's step is done from the start, as it has a default. The second step draws its line
  // only when the email step follows, and that one counts as done while its field has no error.
  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <KeyboardAwareScrollViewWrapper contentContainerStyle={{ padding: scaleUsingWidth(16) }}>
        <Stepper.Container>
          <Stepper.Step {...DONE} label={t('screens.exportCommon.monthToExport.label')}>
            <SelectMonthInput
              month={values.month}
              minDate={account.createdAt}
              onValueChange={(month) => form.setValue('month', month)}
            />
          </Stepper.Step>
          <Stepper.Step
            {...(isChosen ? DONE : ONGOING)}
            label={t('screens.bankExport.exportType.label')}
            hideVerticalLine={!values.exportAdvanced}
          >
            <ExportTypeInput
              type="simple"
              isFilled={values.exportSimple}
              onValueChange={(isFilled) => choose('exportSimple', isFilled)}
            />
            <ExportTypeInput
              type="advanced"
              isFilled={values.exportAdvanced}
              onValueChange={(isFilled) => choose('exportAdvanced', isFilled)}
            />
          </Stepper.Step>
          {values.exportAdvanced && (
            <Stepper.Step
              {...(form.formState.errors.email ? ONGOING : DONE)}
              label={t('screens.exportCommon.email.label')}
              hideVerticalLine
            >
              <ExportEmailInput control={control} isErrorShownWhenEmpty={false} />
            </Stepper.Step>
          )}
        </Stepper.Container>
      </KeyboardAwareScrollViewWrapper>
      {isChosen && (
        <Buttons.Primary
          label={t(`screens.bankExport.exportType.${kind}.cta`)}
          disabled={!canSubmit}
          loading={isSaving}
          onPress={submit}
          style={{ marginTop: scaleUsingHeight(8) }}
        />
      )}
    </WhitePage>
  );
}

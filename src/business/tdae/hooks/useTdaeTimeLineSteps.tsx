/*
 * Turns the status of a period into three steps: declaring, authorising the payment, and the
 * debit. What lies behind is done, at most one step is ongoing and carries the arrow, and what is
 * to come is disabled.
 */
import { type ComponentProps, useMemo } from 'react';
import { TDAERecordStatus } from '@/business/tdae/tdaeConstants';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { THEME } from '@/core/brand/theme';
import { formatDayLabel } from '@/core/format/dateHelpers';
import { t } from '@/core/texts/I18n';
import { CashWithdraw } from '@/ui/icons/CashWithdraw';
import { Ok } from '@/ui/icons/Ok';
import { Pen } from '@/ui/icons/Pen';
import { Pending } from '@/ui/icons/Pending';
import { RightArrow } from '@/ui/icons/RightArrow';
import type { Stepper } from '@/ui/stepper/Stepper';

type Step = ComponentProps<typeof Stepper.Step> & { label: string };

const GROUP = 'screens.services.urssaf.home.timeline.body';
/** Only a sign: the whole card is pressed. */
const ARROW = <RightArrow color={THEME.primary.default} />;

function getSteps(status: TDAERecordStatus, endDate?: string): Step[] {
  const declared: Step = { label: t(`${GROUP}.declared`), iconProps: { Icon: Ok }, state: 'done' };
  // Ends the list in two of the three cases, hence no line below it; the number shown is its place
  // in the list.
  const debitToCome: Step = {
    label: t(`${GROUP}.paymentToCome`),
    iconProps: { iconText: '3' },
    state: 'disabled',
    hideVerticalLine: true,
  };
  switch (status) {
    case TDAERecordStatus.Declared:
      return [
        declared,
        {
          label: t(`${GROUP}.paymentToBeAuthorized`),
          iconProps: { Icon: CashWithdraw },
          state: 'ongoing',
          rightIcon: ARROW,
        },
        debitToCome,
      ];
    // No step is ongoing here, so no arrow either. With an `endDate` the last label is the text, a
    // space and the formatted day; without one it falls back on the label of `debitToCome`.
    case TDAERecordStatus.Paid:
      return [
        declared,
        { label: t(`${GROUP}.paymentAuthorized`), iconProps: { Icon: Ok }, state: 'done' },
        {
          label: endDate
            ? `${t(`${GROUP}.paymentToComeOn`)} ${formatDayLabel({ day: endDate })}`
            : debitToCome.label,
          iconProps: { Icon: Pending },
          state: 'disabled',
          hideVerticalLine: true,
        },
      ];
    // Takes `NotDeclared` and any other status, so an unexpected one shows the period as still to
    // be declared.
    default:
      return [
        {
          label: t(`${GROUP}.toBeDeclared`),
          iconProps: { Icon: Pen },
          state: 'ongoing',
          rightIcon: ARROW,
        },
        {
          label: t(`${GROUP}.paymentToBeAuthorized`),
          iconProps: { iconText: '2' },
          state: 'disabled',
          verticalLineBorderStyle: 'dashed',
        },
        debitToCome,
      ];
  }
}

/**
 * The array stays the same object until the status or the end date changes, even if the record
 * around them is replaced.
 */
export const useTdaeTimeLineSteps = ({ status, endDate }: Pick<TdaeRecord, 'status' | 'endDate'>) =>
  useMemo(() => getSteps(status, endDate), [status, endDate]);

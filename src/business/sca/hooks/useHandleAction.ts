import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ROUTES } from '@/app/routes/ROUTES';
import { getScaAction } from '@/business/sca/scaActions';
import { ScaActionStatus } from '@/business/sca/scaConstants';
import type { ScaAction } from '@/business/sca/scaTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useInterval } from '@/core/app-state/useInterval';
import { navigationRef } from '@/core/navigation/navigationRef';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { useTranslation } from '@/core/texts/I18n';

type Outcomes = {
  actionApproved: () => void;
  actionExpired: () => void;
  actionRejected: () => void;
};

type Options = Outcomes & {
  actionId?: string;
  /** Milliseconds between two questions. */
  delay?: number;
};

const OUTCOMES: { [Status in ScaActionStatus]?: keyof Outcomes } = {
  [ScaActionStatus.VALIDATED]: 'actionApproved',
  [ScaActionStatus.EXPIRED]: 'actionExpired',
  [ScaActionStatus.REFUSED]: 'actionRejected',
};

/** How many questions in a row have to fail before the user learns of it: phones lose their network for a moment. */
const FAILURES_TO_TELL = 3;

/**
 * Follows an operation until the user's main phone has settled it, and tells that phone's name. `ask` is for whoever
 * knows that there is an answer now.
 */
export function useHandleAction({ actionId, delay = 3000, ...outcomes }: Options) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const dispatchPromise = useDispatchPromise();
  const [mainDeviceName, setMainDeviceName] = useState('');
  const latest = useRef(outcomes);
  // Several answers can be under way: a second "validated" would carry the operation out twice.
  const isOver = useRef(false);
  const failures = useRef(0);
  useEffect(() => {
    latest.current = outcomes;
  });
  useEffect(() => {
    isOver.current = false;
    return () => {
      isOver.current = true;
    };
  }, []);

  function ask() {
    if (actionId) dispatchPromise<ScaAction>(getScaAction({ actionId })).then(handleAnswer, handleFailure);
  }
  const timer = useInterval(ask, actionId ? delay : null);

  function handleAnswer(action: ScaAction) {
    if (isOver.current) return;
    failures.current = 0;
    setMainDeviceName(action.mainDeviceName);
    const outcome = OUTCOMES[action.status];
    if (!outcome) return;
    isOver.current = true;
    clearInterval(timer.current);
    latest.current[outcome]();
  }

  function handleFailure(error: unknown) {
    if (isOver.current || error === REPLACED) return;
    failures.current += 1;
    if (failures.current !== FAILURES_TO_TELL) return;
    dispatch(setAlertMessage({ title: t('sca.errors.generic'), type: EnumTypeAlert.Error }));
    if (navigationRef.isReady()) navigationRef.navigate(ROUTES.MODAL.TECHNICAL_ERROR);
  }

  return { mainDeviceName, ask };
}

import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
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

/** Milliseconds in which the bank learns what was approved on this phone, and between two questions meanwhile. */
const TIME_TO_LEARN = 10_000;
const PAUSE = 500;

/** It ends when the application is put away, and there is none there: phones halt the timers in the background. */
async function pause(duration: number): Promise<void> {
  if (AppState.currentState === 'background') return;
  await new Promise<void>((resolve) => {
    const end = () => {
      subscription.remove();
      resolve();
    };
    const subscription = AppState.addEventListener('change', end);
    setTimeout(end, duration);
  });
}

/**
 * Follows an operation until the user's main phone has settled it, and tells that phone's name. Where this is that
 * phone, the step that asks for the secret code tells what came of it with `onApproved` and `onExpire`.
 */
export function useHandleAction({ actionId, delay = 3000, ...outcomes }: Options) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const dispatchPromise = useDispatchPromise();
  const [mainDeviceName, setMainDeviceName] = useState('');
  const latest = useRef(outcomes);
  // The first end counts: several answers can be under way, and each "validated" would carry the operation out.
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

  function end(outcome: keyof Outcomes) {
    if (isOver.current) return;
    isOver.current = true;
    clearInterval(timer.current);
    latest.current[outcome]();
  }

  async function ask() {
    if (!actionId) return;
    await dispatchPromise<ScaAction>(getScaAction({ actionId })).then(handleAnswer, handleFailure);
  }
  const timer = useInterval(ask, actionId ? delay : null);

  /** What was approved has to leave, also when the phone is put away now. */
  async function onApproved() {
    const deadline = Date.now() + TIME_TO_LEARN;
    do {
      await ask();
      // A lost question must not be followed faster than by the timer: the user would learn of it too soon.
      await pause(failures.current === 0 ? PAUSE : delay);
      // One may get lost. Without a network, each one in the background would be followed by the next at once.
    } while (actionId && !isOver.current && failures.current < 2 && Date.now() < deadline);
  }

  function handleAnswer(action: ScaAction) {
    if (isOver.current) return;
    failures.current = 0;
    setMainDeviceName(action.mainDeviceName);
    const outcome = OUTCOMES[action.status];
    if (outcome) end(outcome);
  }

  function handleFailure(error: unknown) {
    if (isOver.current || error === REPLACED) return;
    failures.current += 1;
    if (failures.current !== FAILURES_TO_TELL) return;
    dispatch(setAlertMessage({ title: t('sca.errors.generic'), type: EnumTypeAlert.Error }));
    if (navigationRef.isReady()) navigationRef.navigate(ROUTES.MODAL.TECHNICAL_ERROR);
  }

  return { mainDeviceName, onApproved, onExpire: () => end('actionExpired') };
}

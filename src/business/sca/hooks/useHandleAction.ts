import { useEffect, useRef, useState } from 'react';
import { ROUTES } from '@/app/routes/ROUTES';
import { getScaAction } from '@/business/sca/scaActions';
import { ScaActionStatus } from '@/business/sca/scaConstants';
import type { ScaAction } from '@/business/sca/scaTypes';
import { useInterval } from '@/core/app-state/useInterval';
import { logErrorMessage } from '@/core/errors/logging';
import { navigationRef } from '@/core/navigation/navigationRef';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';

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

/** Follows an operation until the user's main phone has settled it, and tells that phone's name. */
export function useHandleAction({ actionId, delay = 3000, ...outcomes }: Options) {
  const dispatchPromise = useDispatchPromise();
  const [mainDeviceName, setMainDeviceName] = useState('');
  const latest = useRef(outcomes);
  // Several answers can be under way: a second "validated" would carry the operation out twice.
  const isOver = useRef(false);
  useEffect(() => {
    latest.current = outcomes;
  });
  useEffect(() => {
    isOver.current = false;
    return () => {
      isOver.current = true;
    };
  }, []);

  const timer = useInterval(
    () => {
      if (actionId) dispatchPromise<ScaAction>(getScaAction({ actionId })).then(handleAnswer, handleFailure);
    },
    actionId ? delay : null,
  );

  function handleAnswer(action: ScaAction) {
    if (isOver.current) return;
    setMainDeviceName(action.mainDeviceName);
    const outcome = OUTCOMES[action.status];
    if (!outcome) return;
    isOver.current = true;
    clearInterval(timer.current);
    latest.current[outcome]();
  }

  function handleFailure(error: unknown) {
    if (isOver.current || error === REPLACED) return;
    if (typeof error === 'string') logErrorMessage(error);
    if (navigationRef.isReady()) navigationRef.navigate(ROUTES.MODAL.TECHNICAL_ERROR);
  }

  return { mainDeviceName };
}

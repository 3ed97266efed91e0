import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import type { RequestMarks } from '@/business/sca/findOwnRequest';
import { useGetDeviceName } from '@/business/sca/hooks/useGetDeviceName';
import { useHandleAction } from '@/business/sca/hooks/useHandleAction';
import { useOwnRequest } from '@/business/sca/hooks/useOwnRequest';
import { ScaActionStatus } from '@/business/sca/scaConstants';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';

/** The bank may have nothing to say once the operation is carried out. */
type Reply = { scaAction?: { id?: string; status: ScaActionStatus } } | null;

type GuardedOperation = {
  /** False as long as it must not be sent. */
  isEnabled?: boolean;
  /** An approval that was asked for before this step opened. */
  knownActionId?: string;
  marks: RequestMarks;
  /** Its saga resolves with the bank's answer, which holds `scaAction` while the operation isn't carried out. */
  send: (approval: { deviceName: string; actionId?: string }) => UnknownAction;
  onCarriedOut: () => void;
  onFailed: (error: unknown) => void;
  onRefused: () => void;
  onExpired: () => void;
  /** It was approved, and the bank asks for an approval again. */
  onStuck: () => void;
};

/**
 * Sends an operation as soon as its step opens, has the user's main phone approve it, and sends it again with that
 * approval. Each of the two happens once, and while one is under way nothing leads back: left alone with the summary,
 * the user would give the same order again.
 */
export function useGuardedOperation({
  isEnabled = true,
  knownActionId,
  marks,
  send,
  ...outcomes
}: GuardedOperation) {
  const deviceName = useGetDeviceName();
  const { request, isReady, look } = useOwnRequest(marks, isEnabled && !knownActionId);
  const [actionId, setActionId] = useState<string>();
  const hasStarted = useRef(false);

  function readAnswer(reply: Reply) {
    const scaAction = reply?.scaAction;
    if (!actionId && scaAction?.id) {
      setActionId(scaAction.id);
      look();
    } else if (!scaAction) outcomes.onCarriedOut();
    else if (scaAction.status === ScaActionStatus.REFUSED) outcomes.onRefused();
    else outcomes.onStuck();
  }

  const [run, sending] = useAsync(
    (approval?: string) => send({ deviceName, actionId: approval }) as UnknownAction | Promise<Reply>,
    { onSuccess: readAnswer, onError: outcomes.onFailed },
  );
  useNoWayBack(sending);

  useEffect(() => {
    if (!deviceName || !isEnabled || !isReady || hasStarted.current) return;
    hasStarted.current = true;
    run(knownActionId);
  }, [deviceName, isEnabled, isReady, knownActionId, run]);

  const following = useHandleAction({
    actionId,
    actionApproved: () => run(actionId),
    actionExpired: outcomes.onExpired,
    actionRejected: outcomes.onRefused,
  });

  return { ...request, ...following, actionId, isSending: sending.isLoading };
}

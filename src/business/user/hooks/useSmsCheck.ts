import type { UnknownAction } from '@reduxjs/toolkit';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { isCodeRefused } from '@/business/user/identity/mfaCalls';
import { askToValidatePhoneNumber, validateMfaCode } from '@/business/user/userActions';
import type { MfaChallenge } from '@/business/user/userTypes';
import { THEME } from '@/core/brand/theme';
import { logUnlessReported } from '@/core/errors/logging';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { type CodeInput, userVisibilityDelay } from '@/ui/forms/CodeInput';

const CODE_LENGTH = 6;

type Challenge = Pick<Required<MfaChallenge>, 'mfaToken' | 'oobCode'>;

type SmsCheckOptions = {
  /** The action that sends the SMS and resolves with its challenge; to the registered number, unless told otherwise. */
  send?: () => UnknownAction;
  /** Whether a code that could not be checked, as after a lost connection, may be typed again like a refused one. */
  mayRetype?: boolean;
  /** Gets the token that the code was traded for. */
  onAccepted: (accessToken: string) => unknown;
};

/**
 * Has the user prove with an SMS code that they hold their phone: sends one as soon as the screen opens, and checks
 * each complete code. What fails for any other reason than a wrong code puts the technical error in the modal's place.
 */
export function useSmsCheck({
  send = askToValidatePhoneNumber,
  mayRetype = false,
  onAccepted,
}: SmsCheckOptions) {
  const dispatchPromise = useDispatchPromise();
  const replaceModal = useReplaceModal();
  const [isRefused, setIsRefused] = useState(false);
  const [wasRefused, setWasRefused] = useState(false);
  /** Of the last SMS. A code is typed before its reply when that one is late. */
  const challenge = useRef<Promise<Challenge>>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function giveUp(error: unknown) {
    logUnlessReported(error);
    replaceModal('MODAL_TECHNICAL_ERROR');
  }

  function startChallenge() {
    const former = challenge.current;
    challenge.current = dispatchPromise<Partial<Challenge> | null>(send()).then((answer) => {
      if (answer?.mfaToken && answer.oobCode) return answer as Challenge;
      if (former) return former;
      throw new Error('No SMS code was sent');
    });
    return challenge.current;
  }
  const [sendSms, { isLoading: isSending }] = useAsync(startChallenge, { onError: giveUp });
  useEffect(() => {
    sendSms();
    return () => clearTimeout(timer.current);
  }, [sendSms]);

  /** Gives an empty text for a refused code. */
  async function trade(codeConfirm: string): Promise<string> {
    const { mfaToken, oobCode } = await challenge.current!;
    try {
      const action = validateMfaCode({ mfaToken, oobCode, codeConfirm });
      return (await dispatchPromise<{ access_token: string }>(action)).access_token;
    } catch (error) {
      if (mayRetype || isCodeRefused(error)) return '';
      throw error;
    }
  }

  const [check, { data: accessToken, isLoading }] = useAsync(trade, {
    onSuccess(token) {
      if (token) {
        Keyboard.dismiss();
        return onAccepted(token);
      }
      setIsRefused(true);
      setWasRefused(true);
    },
    onError: giveUp,
  });
  const isAccepted = Boolean(accessToken);

  function submit(code: string) {
    // One code, one check: sent a second time, the right one would come back as refused.
    clearTimeout(timer.current);
    if (!isAccepted) timer.current = setTimeout(() => check(code), userVisibilityDelay);
  }

  function change(code: string) {
    clearTimeout(timer.current);
    setIsRefused(false);
    if (code.length === CODE_LENGTH) submit(code);
  }

  return {
    /** Until the next digit is typed. */
    isRefused,
    /** From the first refused code on. */
    wasRefused,
    isChecking: isLoading && !isAccepted,
    isAccepted,
    /** Sends another code, which takes the place of the one before. */
    sendSms,
    isSending,
    /** Properties of the `CodeInput`. It stays mounted during the check, so that a refused code can be read. */
    codeInput: {
      length: CODE_LENGTH,
      returnKeyType: 'done',
      onChange: change,
      onSubmitEditing: ({ nativeEvent }) => submit(nativeEvent.text),
      hasError: wasRefused,
      isLoading: isLoading || isAccepted,
      color: isRefused ? THEME.danger.default : THEME.primary.default,
    } satisfies ComponentProps<typeof CodeInput>,
  };
}

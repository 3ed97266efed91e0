import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useInsertionEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { CodeInputHandle } from './CodeInput';

/** A complete code that the screen's own test has refused. */
export class ValidationError extends Error {
  override name = 'validationError';
}

type SetError = (error: string | undefined) => void;

type CodeOptions<Result> = {
  /** Digits of a complete code. */
  limit: number;
  isValid: (code: string) => boolean;
  /** Sends a code that has passed the test. */
  onSubmit?: (code: string, setError: SetError) => Promise<Result>;
  onSuccess?: (code: string, result?: Result) => void;
  /** Runs a little later, so that the user sees the last digit, and only while the screen is in front. */
  onSuccessNavigate?: (code: string, result?: Result) => void;
  timeoutBeforeSuccessNavigate?: number;
  /** Gets a `ValidationError`, or what `onSubmit` has rejected with. */
  onFail?: (setError: SetError, error: unknown) => void;
  onFailNavigate?: (error: unknown) => void;
  timeoutBeforeFailNavigate?: number;
  /** Whether the last digit submits the code; otherwise it only closes the keyboard. */
  autoSubmit?: boolean;
};

/** The state of a screen that asks for a code of a fixed length, for `CodeInput` or a keypad of the screen's own. */
export function useCode<Result = unknown>(options: CodeOptions<Result>) {
  const { limit, autoSubmit = true } = options;
  const codeRef = useRef<CodeInputHandle>(null);
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();
  const [codeValid, setCodeValid] = useState<boolean>();
  const latest = useRef(options);
  useInsertionEffect(() => {
    latest.current = options;
  });
  const isInFront = useRef(true);
  const followUp = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** From a submission to its end: a second one would give the same order again. */
  const isBusy = useRef(false);

  useFocusEffect(
    useCallback(() => {
      isInFront.current = true;
      const focus = setTimeout(() => codeRef.current?.setFocus(), 0);
      return () => {
        isInFront.current = false;
        clearTimeout(focus);
        clearTimeout(followUp.current);
        // What was to follow won't: the user may submit again when they come back.
        isBusy.current = false;
      };
    }, []),
  );

  function plan(run: () => void, delay: number) {
    clearTimeout(followUp.current);
    if (isInFront.current) followUp.current = setTimeout(run, delay);
  }

  function reset() {
    setCode('');
    setError(undefined);
  }

  function succeed(submitted: string, result?: Result) {
    setCodeValid(true);
    latest.current.onSuccess?.(submitted, result);
    plan(() => {
      isBusy.current = false;
      latest.current.onSuccessNavigate?.(submitted, result);
      setCodeValid(undefined);
      codeRef.current?.clear();
      reset();
    }, latest.current.timeoutBeforeSuccessNavigate ?? 500);
  }

  function fail(reason: unknown) {
    isBusy.current = false;
    setCodeValid(false);
    latest.current.onFail?.(setError, reason);
    plan(() => latest.current.onFailNavigate?.(reason), latest.current.timeoutBeforeFailNavigate ?? 1000);
  }

  function submit(submitted = code) {
    if (isBusy.current) return;
    isBusy.current = true;
    setError(undefined);
    const { isValid, onSubmit } = latest.current;
    if (!isValid(submitted)) fail(new ValidationError());
    else if (onSubmit) onSubmit(submitted, setError).then((result) => succeed(submitted, result), fail);
    else succeed(submitted);
  }

  function change(next: string) {
    setCodeValid(undefined);
    setError(undefined);
    setCode(next);
    if (next.length !== limit) return;
    if (autoSubmit) submit(next);
    else Keyboard.dismiss();
  }

  return {
    /** A lost focus leaves the error: pressing the boxes takes the focus away for a moment. */
    form: { code, error, submit: () => submit(), reset },
    codeRef,
    onChange: change,
    addDigit: (digit: string) => change(code.length === limit ? digit : code + digit),
    eraseLastDigit: reset,
    limit,
    hasError: () => error !== undefined,
    /** Absent until a code was submitted, and again once it is changed. */
    codeValid,
  };
}

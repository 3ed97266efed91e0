/*
 * Checks that `useAppState` notices a change made between the first drawing and the adding of its
 * listener.
 */
import { renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { useAppState } from './useAppState';

/**
 * Changes the state without telling any listener, so only a fresh reading can find it.
 */
const turn = (currentState: AppStateStatus) => Object.assign(AppState, { currentState });

test('an application that comes to the front while it is first drawn is known to be there', () => {
  turn('inactive');
  const { result } = renderHook(() => {
    // Before anybody listens.
    useLayoutEffect(() => void turn('active'), []);
    return useAppState();
  });
  expect(result.current.appState).toBe('active');
});

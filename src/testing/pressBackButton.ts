import { act } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

type Listener = () => boolean | null | undefined;
const listeners: Listener[] = [];

// The tests' phone is an iPhone, which has no such button.
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
});

/** Presses Android's back button: the listener that came last decides first whether others hear of it. */
export const pressBackButton = () => act(async () => void [...listeners].reverse().some((hear) => hear()));

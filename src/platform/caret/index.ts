import type { TextInputChangeEvent } from 'react-native';

/** Where the caret stands in the text that was just typed. The types of React Native leave it out. */
export const readCaret = ({ nativeEvent }: TextInputChangeEvent) =>
  (nativeEvent as unknown as { selection: { end: number } }).selection.end;

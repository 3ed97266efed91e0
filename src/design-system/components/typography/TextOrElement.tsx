import type { ReactElement } from 'react';
import { Text, type TextProps } from './Text';

type TextOrElementProps = Omit<TextProps, 'text'> & { text?: string | ReactElement };

/** A text in the given style, or an element as it comes. An empty text takes no room. */
export function TextOrElement({ text, ...textProps }: TextOrElementProps) {
  if (typeof text !== 'string') return text;
  return text ? <Text text={text} {...textProps} /> : null;
}

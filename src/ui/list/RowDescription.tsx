import type { ReactElement } from 'react';
import { Text, type TextProps } from '@/design-system/components/typography/Text';

type RowDescriptionProps = Omit<TextProps, 'text'> & { children?: string | ReactElement };

/** What stands under a row's title: a text in the given style, or an element as it comes. */
export function RowDescription({ children, ...textProps }: RowDescriptionProps) {
  if (typeof children !== 'string') return children;
  return children ? <Text text={children} {...textProps} /> : null;
}

import { Text, type TextProps } from '@/design-system/components/typography/Text';

/** A line beside the samples: what they report, or what can't be seen in a browser. */
export function Note(props: TextProps) {
  return <Text family="MUKTA_REGULAR" weight="H4" {...props} />;
}

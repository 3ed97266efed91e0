import { scaleUsingWidth } from '@/core/brand/scaling';
import { Text } from '@/design-system/components/typography/Text';

/** The title over the text or the form of a funnel's page. */
export function PageHeading({ text, testID }: { text: string; testID?: string }) {
  return (
    <Text
      text={text}
      testID={testID}
      role="heading"
      family="MUKTA_BOLD"
      weight="H3"
      centered
      style={{ lineHeight: scaleUsingWidth(30) }}
    />
  );
}

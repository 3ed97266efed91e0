import { scaleUsingWidth } from '@/core/brand/scaling';
import { Text } from '@/design-system/components/typography/Text';

type PageHeadingProps = { text: string; color?: string; testID?: string };

/** The title over the text or the form of a funnel's page. */
export function PageHeading({ text, color, testID }: PageHeadingProps) {
  return (
    <Text
      text={text}
      testID={testID}
      color={color}
      role="heading"
      family="MUKTA_BOLD"
      weight="H3"
      centered
      style={{ lineHeight: scaleUsingWidth(30) }}
    />
  );
}

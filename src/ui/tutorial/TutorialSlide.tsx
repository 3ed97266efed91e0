/*
 * Stacks a picture, a heading and a centred text in one column, with an equal gap between them. It
 * does not scroll by itself; TutorialSlider wraps each slide in a vertical ScrollView.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { Text } from '@/design-system/components/typography/Text';
import { PageHeading } from '@/ui/pages/PageHeading';

type TutorialSlideProps = { picture: ReactElement; title: string; text: string };

export function TutorialSlide({ picture, title, text }: TutorialSlideProps) {
  return (
    <View style={{ alignItems: 'center', gap: scaleUsingHeight(16) }}>
      {picture}
      <PageHeading text={title} />
      <Text text={text} family="MUKTA_REGULAR" weight="H4" centered />
    </View>
  );
}

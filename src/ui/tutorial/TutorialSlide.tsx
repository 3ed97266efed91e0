import type { ReactElement } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Text } from '@/design-system/components/typography/Text';

type TutorialSlideProps = { picture: ReactElement; title: string; text: string };

export function TutorialSlide({ picture, title, text }: TutorialSlideProps) {
  return (
    <View style={{ alignItems: 'center', gap: scaleUsingHeight(16) }}>
      {picture}
      <Text
        text={title}
        role="heading"
        family="MUKTA_BOLD"
        weight="H3"
        centered
        style={{ lineHeight: scaleUsingWidth(32) }}
      />
      <Text text={text} family="MUKTA_REGULAR" weight="H4" centered />
    </View>
  );
}

/*
 * Lays out one page of the carousel: the picture, then a heading and a text, centred below each
 * other.
 */
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import type { appCarouselSlides } from './appCarouselSlides';

/**
 * Takes its fields from the list of slides itself, so a field added there arrives here too. The
 * sizes come from the carousel.
 */
type CarouselSlideProps = (typeof appCarouselSlides)[number] & { width: number; pictureHeight: number };

export function CarouselSlide({ title, text, Picture, width, pictureHeight }: CarouselSlideProps) {
  // The padding lies within `width`. A slide stays exactly as wide as the window, on which paging
  // and the position of the dots rely.
  return (
    <View style={{ width, paddingHorizontal: 24, alignItems: 'center' }}>
      <Picture height={pictureHeight} />
      <Typography.Text
        text={title}
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H2"
        color={THEME.info[600]}
        centered
        style={{ marginTop: 56, marginBottom: 12 }}
      />
      <Typography.Text
        text={text}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[500]}
        centered
        style={{ lineHeight: scaleUsingWidth(24) }}
      />
    </View>
  );
}

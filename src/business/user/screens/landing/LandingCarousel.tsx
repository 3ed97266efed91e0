import { useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { appCarouselSlides } from './appCarouselSlides';
import { CarouselDots } from './CarouselDots';
import { CarouselSlide } from './CarouselSlide';

/** What the text of a slide and the buttons below need of the screen's height. */
const ROOM_FOR_TEXT = 450;

/** The slides that present the product. A swipe moves them without drawing any component anew. */
export function LandingCarousel() {
  const { width, height } = useWindowDimensions();
  // On the smallest phones the picture gives way to the text.
  const pictureHeight = height > 730 ? 318 : Math.max(96, Math.min(208, height - ROOM_FOR_TEXT));
  const scrollX = useSharedValue(0);
  const position = useDerivedValue(() => scrollX.value / width);
  const followScroll = useAnimatedScrollHandler((event) => {
    scrollX.value = event.contentOffset.x;
  });

  return (
    <View style={{ flex: 1 }}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
      >
        {appCarouselSlides.map((slide) => (
          <CarouselSlide key={slide.title} {...slide} width={width} pictureHeight={pictureHeight} />
        ))}
      </Animated.ScrollView>
      <View style={{ position: 'absolute', top: pictureHeight + 24, alignSelf: 'center' }}>
        <CarouselDots position={position} />
      </View>
    </View>
  );
}

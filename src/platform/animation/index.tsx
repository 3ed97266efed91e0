import LottieView from 'lottie-react-native';
import type { VectorAnimationProps } from './animationTypes';

/** Plays a vector drawing again and again, as long as it is on the screen. */
export function VectorAnimation({ source, width, height, fillsBox }: VectorAnimationProps) {
  return (
    <LottieView
      autoPlay
      loop
      source={source as never}
      resizeMode={fillsBox ? 'cover' : 'contain'}
      style={{ width, height }}
    />
  );
}

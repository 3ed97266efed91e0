// The part of the player that runs no scripts of a drawing.
import player from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import type { VectorAnimationProps } from './animationTypes';

export function VectorAnimation({ source, width, height, fillsBox = false }: VectorAnimationProps) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!box.current) return;
    const animation = player.loadAnimation({
      container: box.current,
      renderer: 'svg',
      rendererSettings: { preserveAspectRatio: `xMidYMid ${fillsBox ? 'slice' : 'meet'}` },
      loop: true,
      autoplay: true,
      // The player writes into what it is given, and the next one to play it would start from that.
      animationData: structuredClone(source),
    });
    return () => animation.destroy();
  }, [source, fillsBox]);
  return <div ref={box} aria-hidden style={{ width, height }} />;
}

import { type ComponentType, createContext } from 'react';

export type SkeletonLook = {
  /** False draws no bone. What takes their place is the screen's. */
  isLoading?: boolean;
  boneColor?: string;
  /** What the bones glow towards. */
  highlightColor?: string;
  /** "none" stands still. */
  animationType?: 'pulse' | 'none';
  animationDirection?: 'normal' | 'reverse' | 'alternate' | 'alternate-reverse';
};

export const SkeletonLookContext = createContext<SkeletonLook>({});

/** Gives a placeholder the properties above, which reach all its bones. */
export function withLook<Props extends object>(Placeholder: ComponentType<Props>) {
  return function Member({
    isLoading = true,
    boneColor,
    highlightColor,
    animationType,
    animationDirection,
    ...props
  }: Props & SkeletonLook) {
    const look = { isLoading, boneColor, highlightColor, animationType, animationDirection };
    return (
      <SkeletonLookContext value={look}>
        <Placeholder {...(props as unknown as Props)} />
      </SkeletonLookContext>
    );
  };
}

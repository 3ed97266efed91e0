export type VectorAnimationProps = {
  /** A drawing in the Lottie format. */
  source: { op: number; layers: object[] };
  /** Lengths of the screen. */
  width: number;
  height: number;
};

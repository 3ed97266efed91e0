export type VectorAnimationProps = {
  /** A drawing in the Lottie format. */
  source: { op: number; layers: object[] };
  /** Lengths of the screen. */
  width: number;
  height: number;
  /** Fills the box, and cuts off what doesn't fit; otherwise the whole drawing shows. */
  fillsBox?: boolean;
};

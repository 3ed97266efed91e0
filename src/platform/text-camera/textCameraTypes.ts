export type TextCameraProps = {
  isTorchOn: boolean;
  /** Gets all that can be read before the lens, again and again, and for a moment after the camera has closed. */
  onText: (text: string) => void;
};

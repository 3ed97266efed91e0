import { useCallback, useInsertionEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Camera, type Frame, useCameraDevice, useFrameOutput } from 'react-native-vision-camera';
import { useTextRecognition } from 'react-native-vision-camera-ocr-plus';
import { scheduleOnRN } from 'react-native-worklets';
import type { TextCameraProps } from './textCameraTypes';

/** One record for all drawings: each new one starts the recognition anew. */
const OPTIONS = { frameSkipThreshold: 1 };

/**
 * The picture of the back camera, and the text in it. It repeats the last text until it has read another: who wants to
 * be rid of that draws the camera anew. It needs the permission for the camera.
 */
export function TextCamera({ isTorchOn, onText }: TextCameraProps) {
  const device = useCameraDevice('back');
  const { scanText } = useTextRecognition(OPTIONS);
  const latest = useRef(onText);
  useInsertionEffect(() => {
    latest.current = onText;
  });
  const handOn = useCallback((text: string) => latest.current(text), []);

  const onFrame = useCallback(
    (frame: Frame) => {
      'worklet';
      try {
        const { resultText } = scanText(frame);
        if (resultText) scheduleOnRN(handOn, resultText);
      } finally {
        // The camera stands still once too many are kept.
        frame.dispose();
      }
    },
    [scanText, handOn],
  );
  const output = useFrameOutput({ pixelFormat: 'rgb', onFrame });

  if (!device) return null;
  return (
    <Camera
      device={device}
      isActive
      outputs={[output]}
      torchMode={isTorchOn ? 'on' : 'off'}
      style={StyleSheet.absoluteFill}
    />
  );
}

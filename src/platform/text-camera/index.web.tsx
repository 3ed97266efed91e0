/*
 * Draws the sandbox's text as a sheet of paper and hands the same text to the caller, twice a
 * second for as long as it is on the screen. The torch only changes the colour of the paper.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SETTINGS } from '@/settings';
import type { TextCameraProps } from './textCameraTypes';

const INTERVAL = 500;

/** Shows the paper that the sandbox holds before the lens, and reads it. */
export function TextCamera({ isTorchOn, onText }: TextCameraProps) {
  const [paper, setPaper] = useState('');

  // The timer is set up once, yet through this event it reaches the `onText` of the latest
  // drawing.
  const read = useEffectEvent((text: string) => {
    setPaper(text);
    onText(text);
  });
  useEffect(() => {
    let isOn = true;
    const timer = setInterval(async () => {
      try {
        const reply = await fetch(`${SETTINGS.VENDORS_HOST}/text-camera`);
        const { text } = await reply.json();
        // Clearing the timer doesn't stop a request under way, so that a late reply is dropped
        // here.
        if (isOn) read(text);
      } catch {
        // Nothing lies before the lens.
      }
    }, INTERVAL);
    return () => {
      isOn = false;
      clearInterval(timer);
    };
  }, []);

  return (
    <View style={[StyleSheet.absoluteFill, { justifyContent: 'center', padding: 40 }]}>
      <View style={{ padding: 16, backgroundColor: isTorchOn ? '#FFFFFF' : '#D8D4CC' }}>
        <Text style={{ fontFamily: 'monospace', fontSize: 14, lineHeight: 24 }}>{paper}</Text>
      </View>
    </View>
  );
}

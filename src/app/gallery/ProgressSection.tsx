/*
 * Compares progress bars at fixed fractions with two that follow a button.
 */
import { useState } from 'react';
import { THEME } from '@/core/brand/theme';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ProgressBar } from '@/ui/pages/ProgressBar';
import { StepNavigatorProgressBar } from '@/ui/pages/StepNavigatorProgressBar';
import { GalleryPage } from './GalleryPage';

export function ProgressSection() {
  // A fraction from 0 to 1. Presses take it from 0.2 to about 0.4, 0.6, 0.8 and 1, then back to 0.
  const [percent, setPercent] = useState(0.2);
  // The index is the key because values can repeat: percent also passes through 0.4.
  return (
    <GalleryPage>
      {[0, 0.4, 1, percent].map((value, index) => (
        <ProgressBar key={index} percent={value} />
      ))}
      <ProgressBar percent={0.4} color={THEME.success.default} style={{ width: 100 }} />
      <StepNavigatorProgressBar step={{ withProgressBar: true, step: percent }} style={{ marginTop: 8 }} />
      <Buttons.Primary
        label="Avancer"
        withoutSpacing
        onPress={() => setPercent(percent < 1 ? percent + 0.2 : 0)}
      />
    </GalleryPage>
  );
}

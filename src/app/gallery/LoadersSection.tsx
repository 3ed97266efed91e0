/*
 * Shows the loaders at rest and one in use. Button loaders form a grid, a row per variant and a
 * column per color, built from the button theme's own lists so that a new variant or color appears
 * by itself. Below the page loader, a button switches ConditionalDisplay between its two states.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { BUTTON_COLORS, BUTTON_VARIANTS } from '@/design-system/components/buttons/buttonTheme';
import { ButtonLoader } from '@/design-system/components/loaders/ButtonLoader';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { Typography } from '@/design-system/components/typography/Typography';
import { GalleryPage } from './GalleryPage';

export function LoadersSection() {
  // Starts at false, so ConditionalDisplay is first drawn with display off, and each press flips
  // it. The box around it has a fixed height of 200, so the page doesn't jump when the content
  // changes.
  const [display, setDisplay] = useState(false);
  return (
    <GalleryPage>
      {BUTTON_VARIANTS.map((variant) => (
        <View key={variant} style={{ flexDirection: 'row', gap: 12 }}>
          {BUTTON_COLORS.map((color) => (
            <ButtonLoader key={color} variant={variant} color={color} />
          ))}
        </View>
      ))}
      <View style={{ alignItems: 'center' }}>
        <PageLoader />
      </View>
      <Buttons.Secondary label="Changer" onPress={() => setDisplay(!display)} />
      <View style={{ height: 200 }}>
        <ConditionalDisplay display={display} title="Nous préparons vos données">
          <Typography.Text text="Le contenu est là." weight="H3" family="MONTSERRAT_MEDIUM" />
        </ConditionalDisplay>
      </View>
    </GalleryPage>
  );
}

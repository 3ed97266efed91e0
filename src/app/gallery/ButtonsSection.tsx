/*
 * Draws a grid of buttons: for each of the three variants a row per colour, and in each row the
 * three states. Colours come from BUTTON_COLORS, so a new one gets its rows without a change here.
 */
import { View } from 'react-native';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { BUTTON_COLORS } from '@/design-system/components/buttons/buttonTheme';
import { Icons } from '@/ui/icons/Icons';
import { GalleryPage } from './GalleryPage';

/** A column each for the button at rest, disabled and loading. */
const STATES = [{}, { disabled: true }, { loading: true }];

export function ButtonsSection() {
  // The key joins variant and colour, as in "0 warning", since each colour comes back under each
  // variant. Equal flex keeps the states aligned in columns.
  return (
    <GalleryPage>
      {[Buttons.Primary, Buttons.Secondary, Buttons.Ternary].map((LabelledButton, variant) =>
        BUTTON_COLORS.map((color) => (
          <View key={`${variant} ${color}`} style={{ flexDirection: 'row', gap: 8 }}>
            {STATES.map((state, index) => (
              <LabelledButton
                key={index}
                label="Valider"
                color={color}
                icon={color === 'warning' ? Icons.Plus : undefined}
                iconSize={18}
                withoutSpacing
                style={{ flex: 1, paddingHorizontal: 4, marginBottom: 0 }}
                {...state}
              />
            ))}
          </View>
        )),
      )}
    </GalleryPage>
  );
}

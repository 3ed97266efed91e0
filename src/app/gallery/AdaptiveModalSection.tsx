/*
 * Shows the adaptive modal at two extremes: a card with one field, and one with forty lines. Both
 * pass a header and a footer beside the content, so the pair shows how these hold their place when
 * the content is small and when it overflows.
 */
import { View } from 'react-native';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';
import { FieldSample } from './FieldSample';
import { Note } from './Note';

/**
 * Numbered from 1 to 40, which also makes each text unique, so it can serve as the React key
 * below.
 */
const ROWS = Array.from({ length: 40 }, (_, index) => `Article ${index + 1} des conditions générales`);

/** A card as high as its form. */
export function AdaptiveModalSection() {
  // The field is here to bring up the keyboard, since the card has to move with it on a phone.
  return (
    <AdaptiveModal
      backIcon={Cross}
      header="Renommer le bénéficiaire"
      footer={<Buttons.Primary label="Enregistrer" />}
    >
      <View style={{ padding: 16 }}>
        <FieldSample label="Nom du bénéficiaire" value="Atelier Jégou" />
        <Note text="Sur un téléphone, la carte monte avec le clavier." />
      </View>
    </AdaptiveModal>
  );
}

/** A card with more content than the screen holds. */
export function FullAdaptiveModalSection() {
  return (
    <AdaptiveModal
      backIcon={Cross}
      header="Conditions générales"
      footer={<Buttons.Primary label="Accepter" style={{ marginTop: 16 }} />}
    >
      <View style={{ padding: 16, gap: 12 }}>
        {ROWS.map((row) => (
          <Typography.Text key={row} text={row} family="MUKTA_REGULAR" weight="H4" />
        ))}
      </View>
    </AdaptiveModal>
  );
}

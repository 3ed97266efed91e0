/*
 * Shows the accordion in four forms: open from the start, with a component as its title, disabled,
 * and with content taller than announced. The text after them makes it visible how the rest of the
 * page moves when one opens.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Definitions } from '@/design-system/components/definitions/Definitions';
import { Typography } from '@/design-system/components/typography/Typography';
import { Accordeon } from '@/ui/accordion/Accordeon';
import { GalleryPage } from './GalleryPage';

const DETAILS = [
  { label: 'Date', value: '12 mars 2026' },
  { label: 'Moyen de paiement', value: 'Carte' },
];

/**
 * A title of two lines, to show that the accordion takes an element as well as a string.
 */
function Turnover({ amount }: { amount: string }) {
  return (
    <View>
      <Typography.Text text="Ventes de marchandises" family="MUKTA_BOLD" weight="H4" />
      <Typography.Text text={amount} family="MUKTA_REGULAR" weight="H4" />
    </View>
  );
}

export function AccordionSection() {
  // Counts how often the second accordion was opened; the button inside sets it back. After two
  // openings it reads "Ouvert 2 fois", and closing adds nothing, as only onOpen is wired.
  const [openings, setOpenings] = useState(0);
  return (
    <GalleryPage>
      <Accordeon title="À propos de la transaction" defaultOpened>
        <Definitions data={DETAILS} borderTopBottom={false} />
      </Accordeon>
      <Accordeon title={<Turnover amount="12 400 € HT" />} onOpen={() => setOpenings(openings + 1)}>
        <Buttons.Secondary label={`Ouvert ${openings} fois`} onPress={() => setOpenings(0)} />
      </Accordeon>
      <Accordeon title={<Turnover amount="0 € HT" />} disabled>
        <Typography.Text text="Personne ne lit ceci." />
      </Accordeon>
      <Accordeon title="Contenu plus haut que prévu" approximativeMaxHeight={60}>
        <Definitions data={DETAILS} />
      </Accordeon>
      <Typography.Text text="La suite de la page" family="MUKTA_REGULAR" weight="H4" />
    </GalleryPage>
  );
}

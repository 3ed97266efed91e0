/*
 * Shows accordion rows spread over two cards, to try how they behave as one group. The group
 * element wraps both cards, so opening a row in one card concerns the rows of the other as well.
 */
import { THEME } from '@/core/brand/theme';
import { Card } from '@/ui/icons/Card';
import { Legal } from '@/ui/icons/Legal';
import { List } from '@/ui/list/List';
import type { ListItemAccordeonProps } from '@/ui/list/ListItemAccordeon';
import type { ListItemData } from '@/ui/list/ListItems';
import { GalleryPage } from './GalleryPage';

/**
 * Each row names the component that draws it, and List.ListItems gets it with the data.
 */
const component = List.ItemAccordeon;
const information = 'Jusqu’à 5 000 € par an et par sinistre, sans franchise, partout en Europe.';

/**
 * The outer array holds the cards, the inner ones their rows. The last row has no information, to
 * show a row with nothing to unfold.
 */
const CARDS: ListItemData<ListItemAccordeonProps>[][] = [
  [
    { id: 'card', component, label: 'Carte Business', icon: Card, information },
    {
      id: 'legal',
      component,
      label: 'Assistance juridique',
      desc: 'Par téléphone',
      icon: Legal,
      information,
    },
  ],
  [
    { id: 'purchases', component, label: 'Garantie des achats', information, onPress: () => {} },
    { id: 'plain', component, label: 'Sans information' },
  ],
];

/** Two cards of one group: a single row is open. */
export function AccordionRowsSection() {
  return (
    <GalleryPage>
      <List.ListItemsAccordeon>
        {CARDS.map((rows, index) => (
          <List.ListItemsContainer key={index} radius={16} shadowed style={{ backgroundColor: THEME.white }}>
            <List.ListItems data={rows} scrollEnabled={false} />
          </List.ListItemsContainer>
        ))}
      </List.ListItemsAccordeon>
    </GalleryPage>
  );
}

/*
 * Shows the list components of List side by side. The first block is driven by data: ROWS goes to
 * List.ListItems, and each entry names the component that draws it. The other rows are written out
 * as elements, since they differ in kind. Only "Banque des Alpes" has state behind it: its press
 * raises the count that its own description displays.
 */
import { useState } from 'react';
import { EnumTypeAlert } from '@/core/alerts/alertSlice';
import { Card } from '@/ui/icons/Card';
import { Options } from '@/ui/icons/Options';
import { Rib } from '@/ui/icons/Rib';
import { List } from '@/ui/list/List';
import type { ListItemData } from '@/ui/list/ListItems';
import { Cards } from '@/ui/pictures/Cards';
import { GalleryPage } from './GalleryPage';
import { PICTURE } from './picture';

/**
 * One reference shared by the entries of ROWS, so they differ only in their other fields.
 */
const component = List.Item;
/**
 * Stands in where only the presence of a handler matters: "arrow" and "none" differ in nothing but
 * this and their texts.
 */
const doNothing = () => {};

/** What can stand at the right of a row. */
const ROWS: ListItemData[] = [
  { id: 'arrow', component, label: 'Flèche', icon: Card, onPress: doNothing },
  { id: 'none', component, label: 'Sans action, sans flèche', icon: Card },
  { id: 'hidden', component, label: 'Jamais montrée', hidden: true },
  {
    id: 'copy',
    component,
    label: 'FR76 1234 5678 9012',
    desc: 'Une pression copie l’IBAN',
    icon: Rib,
    copy: true,
    copyAlert: { title: 'IBAN copié', type: EnumTypeAlert.Success },
  },
  { id: 'loading', component, label: 'En cours', icon: Card, isLoading: true, onPress: doNothing },
  { id: 'text-button', component, label: 'Mandat EDF', textButton: 'Autoriser' },
  { id: 'icon-button', component, label: 'Bouton à icône', iconButton: Options, arrow: false },
  { id: 'bare', component, label: 'Icône sans carré', icon: Card, withBackgroundIcon: false },
];

export function RowsSection() {
  // Makes presses visible: after two of them the description reads "Pressée 2 fois".
  const [count, setCount] = useState(0);
  return (
    <GalleryPage>
      <List.ListItemsContainer radius={16} shadowed>
        <List.ListItems data={ROWS} scrollEnabled={false} />
      </List.ListItemsContainer>
      <List.ItemEntity
        label="Banque des Alpes"
        desc={`Pressée ${count} fois`}
        image={PICTURE}
        onPress={() => setCount(count + 1)}
      />
      <List.ItemEntity label="Menuiserie Le Goff" initial="ML" />
      <List.ItemEntity label="Désactivée" initial="D" disabled />
      <List.ItemButton
        label="Connecter une banque"
        desc="Suivez tous vos comptes au même endroit"
        imageSrc={Cards}
      />
    </GalleryPage>
  );
}

/*
 * Shows the three kinds of tab bars, with the selection held here and passed back down as activeId
 * or activeIndex. Labels double as ids, so a pressed tab's id can go straight into the state. Both
 * bars of offers read the same state, so a choice in the large one also shows in the disabled one.
 */
import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { FilterChips } from '@/ui/tabs/FilterChips';
import type { TabItem } from '@/ui/tabs/TabItem';
import { Tabs } from '@/ui/tabs/Tabs';
import { TabsSwipe } from '@/ui/tabs/TabsSwipe';
import { GalleryPage } from './GalleryPage';

const MANDATES = ['À valider', 'Autorisés', 'Suspendus'];
const OFFERS = ['Essentiel', 'Premium'];
const STATUSES = ['Tous', 'Brouillons', 'En attente', 'Envoyés', 'Acceptés', 'Payés', 'Annulés'];

export function TabsSection() {
  const [mandates, setMandates] = useState(MANDATES);
  const [mandate, setMandate] = useState(MANDATES[1]);
  const [offer, setOffer] = useState(OFFERS[0]);
  // No tab has the index -1, so the swipe bar starts without a selection.
  const [offerIndex, setOfferIndex] = useState(-1);
  const [status, setStatus] = useState(STATUSES[0]);
  const chips = useRef<FlatList<TabItem>>(null);

  // Builds the entries afresh at each render, all with the one handler, which receives the id of
  // the pressed tab.
  const toItems = (labels: string[], onChange: (id: string) => void) =>
    labels.map((label) => ({ id: label, label, onChange }));
  // Selects a chip and scrolls it to the middle of the row, which 0.5 stands for. "En attente"
  // gives index 2. The id must come from STATUSES, as indexOf would otherwise return -1, which is
  // no valid index to scroll to.
  function filter(id: string) {
    setStatus(id);
    chips.current?.scrollToIndex({ index: STATUSES.indexOf(id), viewPosition: 0.5 });
  }

  return (
    <GalleryPage>
      <Tabs data={toItems(mandates, setMandate)} activeId={mandate} />
      <Buttons.Ternary
        label="Enlever le premier onglet, ou le remettre"
        withoutSpacing
        onPress={() => setMandates(mandates.length === 3 ? MANDATES.slice(1) : MANDATES)}
      />
      <Tabs data={toItems(OFFERS, setOffer)} activeId={offer} size="large" />
      <Tabs data={toItems(OFFERS, setOffer)} activeId={offer} disabled />
      <Tabs data={toItems(['Un seul onglet'], setOffer)} activeId="Un seul onglet" />
      <TabsSwipe
        data={OFFERS.map((label, index) => ({ index, label, onChange: () => setOfferIndex(index) }))}
        activeIndex={offerIndex}
      />
      <FilterChips ref={chips} data={toItems(STATUSES, filter)} activeId={status} />
      <FilterChips data={toItems(STATUSES, filter)} activeId="Brouillons" disabled />
    </GalleryPage>
  );
}

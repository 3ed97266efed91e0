/*
 * Drives a grouped list with made-up payments, to try its pagination. The list calls load, which
 * shows the skeleton for 800 ms and then adds a month to the sections. The count of attempts is
 * shown on top.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { List } from '@/ui/list/List';
import type { ItemInfo } from '@/ui/list/ListView';
import { Note } from './Note';

type Payment = { id: string; label: string; amount: string };

/**
 * Latest month first, the order in which the list goes back in time.
 */
const MONTHS = 'décembre novembre octobre septembre août juillet juin mai avril mars février janvier'.split(
  ' ',
);

/**
 * The amounts are computed, so they're the same at each run: index 11 gives 407 % 400 = 7 and 10 +
 * 11 = 21, thus "7,21 €". The title in the id keeps ids distinct across months.
 */
const makeMonth = (title: string) => ({
  title,
  data: Array.from(
    { length: 40 },
    (_, index): Payment => ({
      id: `${title}-${index}`,
      label: ['Boulangerie Morin', 'SNCF Connect', 'Papeterie Duval', 'Client Le Goff'][index % 4],
      amount: `${(index * 37) % 400},${10 + index} €`,
    }),
  ),
});

const renderPayment = ({ item }: ItemInfo<Payment>) => <List.Item label={item.label} desc={item.amount} />;

/** Loads one month more at each end; the third attempt brings nothing. */
export function MonthsSection() {
  const [sections, setSections] = useState(() => MONTHS.slice(0, 2).map(makeMonth));
  const [isLoading, setIsLoading] = useState(false);
  const [attempts, setAttempts] = useState(0);

  function load() {
    setIsLoading(true);
    setAttempts(attempts + 1);
    // The callback keeps the attempts from before the increment, so the third call sees 2.
    setTimeout(() => {
      setIsLoading(false);
      // The number of months shown is also the index of the next: with two shown, it is "octobre".
      // Past the last month it is undefined and nothing is added.
      const next = MONTHS[sections.length];
      if (attempts !== 2 && next) setSections([...sections, makeMonth(next)]);
    }, 800);
  }

  return (
    <View style={{ flex: 1, backgroundColor: THEME.white }}>
      <Note text={`Pages demandées : ${attempts}`} centered />
      <List.ListGroup
        sections={sections}
        renderSectionItem={renderPayment}
        isLoading={isLoading}
        onPaginate={load}
        footerSkeleton={<Note text="Chargement..." centered style={{ height: 80 }} />}
      />
    </View>
  );
}

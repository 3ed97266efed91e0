/*
 * Checks the layout checker itself, then a set of shared components against it. The first table
 * draws small trees and compares what findLayoutFaults returns with the exact faults expected, so
 * it covers both reported faults and layouts that must pass. The second table puts each component
 * in a parent that doesn't stretch it and leaves the layout check to what runs after each test.
 * Both rest on the same long label, whose text also opens the expected messages.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { Provider } from 'react-redux';
import { store as createStore } from '@/app/store';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { InformationContainer } from '@/ui/block/InformationContainer';
import { Message } from '@/ui/block/Message';
import { Notification } from '@/ui/block/Notification';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { Account } from '@/ui/icons/Account';
import { List } from '@/ui/list/List';
import { ListItemButton } from '@/ui/list/ListItemButton';
import { Tabs } from '@/ui/tabs/Tabs';
import { findLayoutFaults } from './phoneLayout';

const LABEL = 'Un texte assez long pour que chaque téléphone doive le couper en deux lignes';

/**
 * With `alignItems: 'center'` a child is only as wide as its content asks, instead of being
 * stretched to the parent. A component that relies on being stretched shows its weakness here.
 */
const Centring = ({ children }: { children: ReactElement }) => (
  <View style={{ flex: 1, alignItems: 'center' }}>{children}</View>
);

/**
 * A text with `flex: 1` asks for no width of its own and takes what its row has left. The row is
 * therefore legible only when something outside gives it a width.
 */
const row = (
  <View style={{ flexDirection: 'row' }}>
    <Text style={{ flex: 1 }}>{LABEL}</Text>
  </View>
);
/**
 * The field is 14 × 1.5 = 21 high, so it ends at 900 + 21 = 921. The keyboard leaves 1334 − 520 =
 * 814 visible, which puts the field 107 too low unless the page can scroll that far.
 */
const lowField = <TextInput aria-label={LABEL} style={{ marginTop: 900 }} />;

// Each case holds a title, a tree and the endings of the expected messages; an empty list means
// that nothing may be reported. The numbers are chosen to cross a limit: 700 + 300 passes the
// right edge at 750, and content of 1500 scrolls by only 166, which leaves a row at 1600 still
// below 1334. In the overlap case "Titre" is 21 high and the row starts at 10, so they share 11,
// more than the 8 that are tolerated.
test.each([
  [
    'a box with a row, in a centring parent, gets no width',
    <Centring key="">
      <View>{row}</View>
    </Centring>,
    ['gets no width'],
  ],
  ['a row that stretches is legible', row, []],
  [
    'what stands in a box without height has none either',
    <View key="" style={{ maxHeight: 0 }}>
      {row}
    </View>,
    ['gets no height'],
  ],
  [
    'what stands too far right is seen',
    <View key="" style={{ marginLeft: 700, width: 300 }}>
      {row}
    </View>,
    ['stands beyond the right edge'],
  ],
  [
    'what reaches beyond the content of a page can’t be scrolled to',
    <ScrollView key="" contentContainerStyle={{ height: 1500 }}>
      <View style={{ height: 1600 }} />
      {row}
    </ScrollView>,
    ['stands below the end of the page'],
  ],
  [
    'a text that lies on another is seen',
    <View key="">
      <View style={{ height: 10 }}>
        <View style={{ height: 40 }}>
          <Text>Titre</Text>
        </View>
      </View>
      {row}
    </View>,
    ['lies on "Titre"'],
  ],
  [
    'a card hides what it lies on',
    <View key="">
      <Text>Titre</Text>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: 'white' }]}>{row}</View>
    </View>,
    [],
  ],
  ['a low field lies beneath the keyboard', lowField, ['is covered by the keyboard']],
  [
    'a low field on a page that only scrolls as far as its content',
    <ScrollView key="">{lowField}</ScrollView>,
    ['is covered by the keyboard'],
  ],
  [
    'a low field scrolls out from under the keyboard',
    <KeyboardAwareScrollViewWrapper key="">{lowField}</KeyboardAwareScrollViewWrapper>,
    [],
  ],
])('%s', async (_case, tree, faults) => {
  const { toJSON, unmount } = render(tree);
  // The check is asynchronous because the layout engine has to load first.
  const lost = await findLayoutFaults(toJSON()!);
  // Or this test would fail for what it draws.
  unmount();
  // Comparing the whole list also catches extra faults, such as an overlap reported beside a
  // missing width.
  expect(lost).toEqual(faults.map((fault) => `"${LABEL}" ${fault}`));
});

const ITEM = { id: 1, component: List.Item, label: LABEL, icon: Account };

// These components have to claim the full width themselves, or their label would shrink to nothing
// in the centring parent.
test.each<[string, ReactElement]>([
  [
    'ConditionalDisplay',
    <ConditionalDisplay key="" display>
      {row}
    </ConditionalDisplay>,
  ],
  ['ListItems', <List.ListItems key="" data={[ITEM]} scrollEnabled={false} />],
  [
    'ListItemsContainer',
    <List.ListItemsContainer key="">
      <List.Item label={LABEL} />
    </List.ListItemsContainer>,
  ],
  ['ListItemButton', <ListItemButton key="" label={LABEL} />],
  ['InformationContainer', <InformationContainer key="" data={[{ icon: Account, label: LABEL }]} />],
  ['Notification', <Notification key="" theme="primary" label={LABEL} />],
  ['Message', <Message key="" content={LABEL} />],
  ['Tabs', <Tabs key="" data={[{ id: '1', label: 'Un' }]} activeId="1" />],
])('%s fills a centring parent', (_name, box) => {
  // The tree stays mounted at the end, unlike in the table above, so that the check after the test
  // still finds it.
  render(
    <Provider store={createStore()}>
      <Centring>{box}</Centring>
    </Provider>,
  );
  // What follows each test lays it out.
  expect(screen.toJSON()).not.toBeNull();
});

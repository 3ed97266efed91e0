/*
 * Checks the pure helpers of the home lists with tables of cases, then renders DocumentsList with
 * one document at a time and reads the texts of its row. The helpers need no setup; the list needs
 * a store and a navigation container, since it dispatches and navigates.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { FlatList } from 'react-native';
import { Provider } from 'react-redux';
import { store as createStore } from '@/app/store';
import type { Document } from '@/business/invoice/documentTypes';
import { getCustomerChoices } from './customerChoices';
import { DocumentsList } from './DocumentsList';
import { getFilters } from './getFilters';
import { groupByMonth } from './groupByMonth';

/**
 * Fills in the counts that a case leaves out, as getFilters reads all three whatever the tab.
 */
const NONE = { invoices: {}, estimates: {}, customers: {} };

// A status with a count of 0 gets no chip, and the others keep the order of their keys. In the
// second case INVOICE stays empty although an estimate was sent, so the counts of one tab don't
// leak into another.
test.each([
  ['INVOICE', { invoices: { ALL: 5, DRAFT: 2, WAITING: 0, PAID: 3 } }, ['ALL', 'DRAFT', 'PAID']],
  ['INVOICE', { invoices: { DRAFT: 0, PAID: 0 }, estimates: { ALL: 1, SENT: 1 } }, []],
  ['ESTIMATE', { invoices: { ALL: 1, PAID: 1 }, estimates: { ALL: 1, ACCEPTED: 1 } }, ['ALL', 'ACCEPTED']],
  ['CUSTOMER', { customers: { active: 2, archived: 0 } }, ['active']],
  ['CUSTOMER', { customers: { active: 0, archived: 1 } }, ['archived']],
] as const)('the chips of %s with %j', (tab, counts, chips) => {
  expect(getFilters(tab, { ...NONE, ...counts })).toEqual(chips);
});

// Whether delete is offered depends on the documents alone, and archive or unarchive on the first
// flag alone.
test.each([
  [false, false, ['update', 'archive', 'delete']],
  [false, true, ['update', 'archive']],
  [true, true, ['update', 'unarchive']],
  [true, false, ['update', 'unarchive', 'delete']],
])('the sheet of a customer: archived %s, with documents %s', (isArchived, hasDocuments, choices) => {
  expect(getCustomerChoices(isArchived, hasDocuments)).toEqual(choices);
});

/**
 * The month is cut out of the date: 05/03/2026 09:00:00 gives 03/2026. The creation date doubles
 * as the id, so the dates within one list must differ.
 */
const at = (createdAt: string, others: Partial<Document> = {}) =>
  ({
    id: createdAt,
    createdAt,
    createdAtMonth: createdAt.slice(3, 10),
    totalWithoutVAT: 1200,
    ...others,
  }) as Document;

test('months and their documents come newest first, by day before month', () => {
  // 03/05 is 3 May and 05/03 is 5 March. Compared as plain strings, 31/12/2025 would come first
  // although it is the oldest.
  const dates = [
    '03/05/2026 10:00:00',
    '05/03/2026 09:00:00',
    '31/12/2025 23:59:59',
    '05/03/2026 18:30:00',
    '28/03/2026 00:00:01',
  ];
  expect(
    groupByMonth(dates.map((date) => at(date))).map(({ title, data }) => [title, data.map(({ id }) => id)]),
  ).toEqual([
    ['mai 2026', [dates[0]]],
    ['mars 2026', [dates[4], dates[3], dates[1]]],
    ['décembre 2025', [dates[2]]],
  ]);
});

const NAMED = {
  customer: { name: 'Galerie Lumière' },
  title: 'Cuisine',
  dueDate: '04/04/2026',
} as Partial<Document>;

// The texts expected in a row are joined by a bar. The first two cases carry the same isLate, yet
// only the SENT one shows the dot.
test.each<[Partial<Document>, string, boolean]>([
  [
    { ...NAMED, status: 'SENT', isLate: true },
    'Galerie Lumière - Cuisine|Envoyé|Échéance au 04/04/2026',
    true,
  ],
  [
    { ...NAMED, status: 'PAID', isLate: true },
    'Galerie Lumière - Cuisine|Payé|Échéance au 04/04/2026',
    false,
  ],
  [{ ...NAMED, title: '', status: 'WAITING' }, 'Galerie Lumière|À envoyer|Échéance au 04/04/2026', false],
  [{ title: 'Cuisine', dueDate: '', status: 'DRAFT' }, 'Cuisine|Brouillon|Créé le 05/03/2026', false],
  [{ dueDate: '', status: 'DRAFT' }, 'Client à définir|Brouillon|Créé le 05/03/2026', false],
])('the row of %j', (fields, texts, isLate) => {
  render(
    <Provider store={createStore()}>
      <NavigationContainer>
        <DocumentsList
          documents={[at('05/03/2026 09:00:00', fields)]}
          listRef={createRef<FlatList>()}
          isLoadingMore={false}
          isRefreshing={false}
          onLoadMore={() => {}}
          onRefresh={() => {}}
          bottomSpace={0}
        />
      </NavigationContainer>
    </Provider>,
  );
  // getByText throws when a text is missing or found twice, so the loop needs no expect.
  for (const text of texts.split('|')) screen.getByText(text);
  // The dot has no text and is found by its accessible name.
  expect(screen.queryByLabelText('en retard') !== null).toBe(isLate);
});

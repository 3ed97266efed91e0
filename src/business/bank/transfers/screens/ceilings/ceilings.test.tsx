/*
 * Checks the figures of the two gauges, the filling and colour of a gauge, and the address of the
 * limit form. The first and last are tested as plain functions, the gauge by rendering it and
 * reading the props of its bar.
 */
import { render, screen } from '@testing-library/react-native';
import type { AccountLimit } from '@/business/bank/accounts/accountsTypes';
import type { Corporate } from '@/business/corporate/corporateTypes';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { THEME } from '@/core/brand/theme';
import { CeilingItem } from '@/ui/block/CeilingItem';
import { ProgressBar } from '@/ui/pages/ProgressBar';
import { getTransferLimitFormUrl } from './getTransferLimitFormUrl';
import { computeLimits } from './useComputeLimits';

/**
 * Only the three amounts that `computeLimits` reads are filled in; the cast covers the rest of the
 * type.
 */
const limit = (value: number, maximum: number, remaining: number) =>
  ({ parametersRule: { value, maximum, remaining } }) as AccountLimit;

// The values of 1 are decoys: the day's `value` and the month's `maximum` must not show up in the
// figures. With equal remainders of 1000 the day keeps its own maximum of 5000.
test.each([
  [
    'the month is the tighter bound',
    limit(1, 5000, 3000),
    limit(20_000, 1, 1000),
    [1000, 2000, 3000, 1000, 19_000, 20_000],
  ],
  [
    'both leave the same',
    limit(1, 5000, 1000),
    limit(20_000, 1, 1000),
    [1000, 4000, 5000, 1000, 19_000, 20_000],
  ],
  ['nothing is known', undefined, undefined, [0, 0, 0, 0, 0, 0]],
])('the figures when %s', (_case, limitGlobalDaily, limitGlobal, figures) => {
  const { dailyRemaining, dailySpent, dailyMaximum, globalRemaining, globalSpent, globalCeiling } =
    computeLimits({ limitGlobalDaily, limitGlobal });
  expect([dailyRemaining, dailySpent, dailyMaximum, globalRemaining, globalSpent, globalCeiling]).toEqual(
    figures,
  );
});

const { success, warning, danger } = THEME;

// The colour follows the rounded share: 795 of 1000 is 0.795, rounds to 0.8 and warns already,
// while 904 rounds down to 0.9 and isn't danger yet. A negative amount gives an empty gauge, and 0
// of 0 a full one.
test.each([
  [795, 1000, 0.8, warning.default],
  [794, 1000, 0.79, success.default],
  [904, 1000, 0.9, warning.default],
  [906, 1000, 0.91, danger.default],
  [-20, 1000, 0, success.default],
  [0, 0, 1, danger.default],
])('%i of %i fill the gauge to %f', async (leftValue, rightValue, percent, color) => {
  await render(<CeilingItem leftValue={leftValue} rightValue={rightValue} />);
  expect(screen.UNSAFE_getByType(ProgressBar).props).toMatchObject({ percent, color });
});

// Spaces inside a name go as well, and characters such as + and & are encoded so they can't split
// a field. Missing records leave the fields in place, but empty.
test.each<[Partial<AuthenticatedUser> | null, Partial<Corporate> | null, string]>([
  [
    { email: 'a+b@mail.example', firstName: 'Jean Pierre', lastName: 'Noé#', corporateId: 'c1' },
    { name: 'ACME & Fils SARL' },
    'email=a%2Bb%40mail.example&company_name=ACME%26FilsSARL&first_name=JeanPierre&last_name=No%C3%A9%23&corporate_id=c1',
  ],
  [null, null, 'email=&company_name=&first_name=&last_name=&corporate_id='],
])('the form gets the details of %j and %j', (user, company, fields) => {
  expect(getTransferLimitFormUrl('https://forms.example/a', user, company)).toBe(
    `https://forms.example/a#${fields}`,
  );
});

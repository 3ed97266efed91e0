/*
 * Draws the row once per case and checks the texts, the icons, the colour of the amount and that a
 * press hands over the row's own data. Each case lays a few fields over one booked card payment,
 * so it names just what makes it differ. The parts inside the row are not mocked here, so their
 * rules are tested along with it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';
import { CashWithdraw } from '@/ui/icons/CashWithdraw';
import { Deposit } from '@/ui/icons/Deposit';
import { MissingReceipt } from '@/ui/icons/MissingReceipt';
import { Pending } from '@/ui/icons/Pending';
import { User } from '@/ui/icons/User';
import { Withdraw } from '@/ui/icons/Withdraw';
import { Transaction } from './Transaction';

const BOOKED = {
  id: '1',
  amount: -1234.5,
  currency: 'EUR',
  transactionDate: '2026-03-05T12:00:00',
  paymentMethod: 'CARD',
  counterpartyName: 'Boulangerie',
  status: 'BOOKED',
} as BankTransaction;

const { success, info } = THEME;
/**
 * A case has to name its icons in this order, because the names found are compared as a list.
 */
const ICONS = { CashWithdraw, Deposit, MissingReceipt, Pending, User, Withdraw };

// A text must be the whole text of one element. An amount of 0 reads '+0' and yet takes the icon
// and colour of money that leaves.
test.each<[string, Partial<BankTransaction>, string[], (keyof typeof ICONS)[], string]>([
  ['a card payment', {}, ['05 mars', '-1 234', ',50€'], ['CashWithdraw'], info[800]],
  ['without its receipt', { missing: 'receipt' }, ['05 mars'], ['CashWithdraw', 'MissingReceipt'], info[800]],
  [
    'with a receipt that was attached since',
    {
      missing: 'receipt',
      complementaryInformations: { transactionAttachment: { id: '2', file: { name: '', url: '' } } },
    },
    ['05 mars'],
    ['CashWithdraw'],
    info[800],
  ],
  [
    'money without its customer',
    { amount: 80, paymentMethod: 'TRANSFER', missing: 'client' },
    ['+80'],
    ['Deposit', 'User'],
    success.default,
  ],
  [
    'money on its way',
    { amount: 80, status: 'PENDING', missing: 'receipt' },
    ['En attente'],
    ['Pending'],
    success.default,
  ],
  ['nothing at all', { amount: 0, paymentMethod: 'OTHER' }, ['+0', ',00€'], ['Withdraw'], info[800]],
  [
    'dollars, on an account that is not in euros either',
    { currency: 'GBP', originalAmount: -45.5, originalCurrency: 'USD' },
    [',50€', '-45,50 $'],
    ['CashWithdraw'],
    info[800],
  ],
  [
    'francs',
    { originalAmount: -1098, originalCurrency: 'CHF' },
    ['-1 098,00 CHF'],
    ['CashWithdraw'],
    info[800],
  ],
  ['euros twice', { originalAmount: -9, originalCurrency: 'EUR' }, [',50€'], ['CashWithdraw'], info[800]],
])('%s', (_, fields, texts, icons, color) => {
  const open = jest.fn();
  const data = { ...BOOKED, ...fields };
  render(<Transaction data={data} onPress={open} />);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  // Matters for the last case: an original amount in the same currency must not get a second line.
  expect(screen.queryByText('-9,00 €')).toBeNull();
  const shown = Object.entries(ICONS).filter(([, Icon]) => screen.UNSAFE_queryByType(Icon));
  expect(shown.map(([name]) => name)).toEqual(icons);
  // The cents are a text of their own, such as ',50€', and their colour stands for that of the
  // amount.
  expect(StyleSheet.flatten(screen.getByText(/^,\d\d€$/).props.style).color).toBe(color);

  fireEvent.press(screen.getByText('Boulangerie'));
  expect(open).toHaveBeenCalledWith(data);
});

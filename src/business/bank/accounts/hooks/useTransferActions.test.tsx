import { NavigationContext } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { rootReducer } from '@/app/rootReducer';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { ActionsSheetContext } from '@/ui/list/actionsSheet/ActionsSheetContext';
import type { ListItemData } from '@/ui/list/ListItems';
import { useTransferActions } from './useTransferActions';

type Navigation = ComponentProps<typeof NavigationContext>['value'];

/**
 * Blocked outbound payments are enough to lead to the blocked modal, as card payments stay allowed
 * here. That case also leaves the phone without enrolment, so it shows that the block goes before
 * the enrolment.
 */
const BLOCKED = { cardPayment: false, outboundPayment: true };
/**
 * The arguments of a nested navigation: the navigator first, then the screen inside it.
 */
const ENROLMENT = ['APP', { screen: 'ENROLLMENT_START' }];

test.each<[string, { isOn: boolean; isEnrolled?: boolean; blockedStatus?: object }, unknown[][]]>([
  [
    'without strong authentication',
    { isOn: false },
    [['MODAL_TRANSFER_CREATE'], ['BENEFICIARY_LIST'], ['APP_TRANSFER_CEILINGS']],
  ],
  [
    'with it, on an enrolled phone',
    { isOn: true, isEnrolled: true },
    [['MODAL_TRANSFER_CREATE'], ['BENEFICIARY_LIST'], ['APP_TRANSFER_CEILINGS']],
  ],
  ['before the enrolment', { isOn: true }, [ENROLMENT, ENROLMENT, ['APP_TRANSFER_CEILINGS']]],
  [
    'while transfers are blocked, enrolled or not',
    { isOn: true, blockedStatus: BLOCKED },
    [['MODAL_TRANSFER_BLOCKED'], ['MODAL_TRANSFER_BLOCKED'], ['APP_TRANSFER_CEILINGS']],
  ],
])('where the entries lead %s', (_, { isOn, isEnrolled = false, blockedStatus }, targets) => {
  const store = configureStore({ reducer: rootReducer });
  // Strong authentication is on when the company's features list 'SCA', so an empty list turns it
  // off.
  const features = isOn ? ['SCA'] : [];
  store.dispatch(setCorporate({ corporate: { id: 'c', featureFlipping: { features } } as Corporate }));
  store.dispatch(setAuthenticatedUser({ user: { isEnrolled } as AuthenticatedUser }));
  const navigate = jest.fn();
  let rows: ListItemData[] = [];
  const sheet = {
    actionOn: false,
    setActionOn: jest.fn(),
    actions: [],
    // Keeps the rows that showActions hands over, so that they can be pressed below without
    // drawing a sheet.
    setActions: (actions: ListItemData[]) => {
      rows = actions;
    },
    setActionIsLoadingById: jest.fn(),
  };
  // The hook calls nothing of the navigation but navigate, hence the cast of an object that has no
  // more than that.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext value={{ navigate } as unknown as Navigation}>
        <ActionsSheetContext value={sheet}>{children}</ActionsSheetContext>
      </NavigationContext>
    </Provider>
  );

  renderHook(() => useTransferActions({ blockedStatus } as BankAccount), {
    wrapper,
  }).result.current.showActions();
  expect(sheet.setActionOn).toHaveBeenCalledWith(true);
  // The rows are pressed in their order on the sheet, so the calls match the targets one by one:
  // new transfer, beneficiaries, ceilings.
  for (const { onPress } of rows) onPress?.();
  expect(navigate.mock.calls).toEqual(targets);
});

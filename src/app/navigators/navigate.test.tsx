import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { navigationRef } from '@/core/navigation/navigationRef';
import { RootNavigator } from './RootNavigator';

test('x', () => {
  render(
    <Provider store={store()}>
      <RootNavigator />
    </Provider>,
  );
  act(() => navigationRef.navigate('TABBAR'));
  act(() => navigationRef.navigate('MODAL_KYC'));
  console.log(
    JSON.stringify(
      navigationRef.getRootState(),
      (k, v) => (k === 'routeNames' || k === 'key' ? undefined : v),
      1,
    ),
  );
  act(() => navigationRef.navigate('CARD_MAIN'));
  console.log(
    JSON.stringify(navigationRef.getRootState(), (k, v) =>
      k === 'routeNames' || k === 'key' ? undefined : v,
    ),
  );
  act(() => navigationRef.navigate('APP', { screen: 'TABBAR', params: { screen: 'TABBAR_BANK' } }));
  console.log(
    JSON.stringify(navigationRef.getRootState(), (k, v) =>
      k === 'routeNames' || k === 'key' ? undefined : v,
    ),
  );
});

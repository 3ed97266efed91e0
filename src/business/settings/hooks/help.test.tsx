import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store as createStore } from '@/app/store';
import type { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { OfferService } from '@/business/corporate/corporateTypes';
import { useSupportLinks } from '@/business/corporate/hooks/useSupportLinks';
import { useOpenZendeskArticle } from '@/business/settings/hooks/useOpenZendeskArticle';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { helpCentre } from '@/platform/help-centre';

const store = createStore();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('support links keep the places of the ids, and the offer goes before the edition', () => {
  const faq = {
    id: 'FAQ',
    type: 'SUPPORT_ASSISTANCE',
    redirectionUrl: 'https://offer.example',
  } as OfferService;
  const phone = { id: 'phoneSupport', type: 'SERVICE' } as OfferService;
  store.dispatch(setSelectedOffer({ services: [phone, faq] }));
  const ids: EnumOfferServiceId[] = ['phoneSupport', 'emailSupport', 'FAQ'];
  const { result } = renderHook(() => useSupportLinks(ids), { wrapper });
  expect(result.current.supportLinks).toEqual([
    undefined,
    expect.objectContaining({ email: 'support@zelto.example' }),
    faq,
  ]);
});

test('the help centre learns who the user is before anything is opened, and again at the next sign-in', () => {
  const identifyUser = jest.spyOn(helpCentre, 'identifyUser');
  renderHook(useOpenZendeskArticle, { wrapper });
  const user = { firstName: 'Inès', lastName: 'Etienne', email: 'ines@mail.example' } as AuthenticatedUser;
  act(() => void store.dispatch(setAuthenticatedUser({ user })));
  expect(identifyUser.mock.calls).toEqual([
    [' ', ''],
    ['Inès Etienne', 'ines@mail.example'],
  ]);
});

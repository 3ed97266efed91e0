/*
 * Runs the support-link, contact-row and help-centre hooks against a real store that is filled by
 * dispatching slice actions. A new store is made before each test, and `wrapper` hands it to the
 * hooks through a `Provider`. The first two tests dispatch, then render; the help-centre test
 * signs the user in after the hook has mounted, to see its effect run again.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store as createStore } from '@/app/store';
import type { EnumGlobalStatus, EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { setGlobalStatus, setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { CorporateOffer, OfferService } from '@/business/corporate/corporateTypes';
import { useSupportLinks } from '@/business/corporate/hooks/useSupportLinks';
import { useContactRows } from '@/business/settings/hooks/useContactRows';
import { useOpenZendeskArticle } from '@/business/settings/hooks/useOpenZendeskArticle';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { helpCentre } from '@/platform/help-centre';

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
});
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('support links keep the places of the ids, and the offer goes before the edition', () => {
  const faq = {
    id: 'FAQ',
    type: 'SUPPORT_ASSISTANCE',
    redirectionUrl: 'https://offer.example',
  } as OfferService;
  // The offer holds this id, but under `SERVICE`. The first place is expected to be undefined, so
  // a matching id is not enough: the type counts too.
  const phone = { id: 'phoneSupport', type: 'SERVICE' } as OfferService;
  store.dispatch(setSelectedOffer({ services: [phone, faq] }));
  const ids: EnumOfferServiceId[] = ['phoneSupport', 'emailSupport', 'FAQ'];
  const { result } = renderHook(() => useSupportLinks(ids), { wrapper });
  // `emailSupport` is in no service of the offer, so its address has to come from the edition.
  expect(result.current.supportLinks).toEqual([
    undefined,
    expect.objectContaining({ email: 'support@zelto.example' }),
    faq,
  ]);
});

const PHONE = { id: 'phoneSupport', type: 'SUPPORT_ASSISTANCE', phone: '01 99 00 12 12' } as OfferService;
const EMAIL = 'support@zelto.example';

// Each case ends with the `[label, desc]` pairs of the rows that stay visible. The empty email in
// the second case hides the chat, and `PARTIAL` in the third hides chat and phone although both an
// email and a line are there.
test.each<[string, Partial<CorporateOffer>, EnumGlobalStatus, string, (string | undefined)[][]]>([
  [
    'a customer with a phone line',
    { offerType: 'EXTENDED_CARD', services: [PHONE] },
    'VALIDATED',
    'thomas@mail.example',
    [
      ["Discuter avec l'équipe Zelto", undefined],
      ['01 99 00 12 12', 'Tapez 4 : Service support'],
      [EMAIL, undefined],
    ],
  ],
  [
    'an offer without a word on its phone line',
    { offerType: 'MANAGEMENT_TOOLS', services: [PHONE] },
    'VALIDATED',
    '',
    [
      ['01 99 00 12 12', ''],
      [EMAIL, undefined],
    ],
  ],
  [
    'an account that is not open yet',
    { offerType: 'BASIC_CARD', services: [PHONE] },
    'PARTIAL',
    'rose@mail.example',
    [[EMAIL, undefined]],
  ],
])('the ways to reach the support team: %s', (_case, offer, status, email, expected) => {
  store.dispatch(setSelectedOffer(offer));
  store.dispatch(setGlobalStatus(status));
  store.dispatch(setAuthenticatedUser({ user: { email } as AuthenticatedUser }));
  // The email row has no `hidden` at all, and `!undefined` keeps it.
  const rows = renderHook(useContactRows, { wrapper }).result.current.filter(({ hidden }) => !hidden);
  expect(rows.map(({ label, desc }) => [label, desc])).toEqual(expected);
});

test('the help centre learns who the user is before anything is opened, and again at the next sign-in', () => {
  // As the kit of some releases does.
  const identifyUser = jest.spyOn(helpCentre, 'identifyUser').mockImplementation(async () => {});
  // Nobody has signed in yet, so the names fall back to empty strings and the template leaves the
  // single space of the first expected call.
  renderHook(useOpenZendeskArticle, { wrapper });
  const user = { firstName: 'Inès', lastName: 'Etienne', email: 'ines@mail.example' } as AuthenticatedUser;
  // `void` makes the callback return nothing, so `act` stays synchronous and has run the effect by
  // the time the calls are compared.
  act(() => void store.dispatch(setAuthenticatedUser({ user })));
  expect(identifyUser.mock.calls).toEqual([
    [' ', ''],
    ['Inès Etienne', 'ines@mail.example'],
  ]);
});

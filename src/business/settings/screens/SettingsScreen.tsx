/*
 * Draws two cards of rows that lead to other screens, then the logout button. The store and the
 * hooks are read first; their values decide only the description of the subscription row and
 * whether the insurance and version rows are hidden. Some rows open screens of the same
 * `HomeSettingsNavigator`, while others name routes outside it, which React Navigation finds by
 * passing the action up to the parent navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import {
  selectCorporateActiveSubscription,
  selectCorporateOffer,
} from '@/business/corporate/corporateSelectors';
import { useHasStartedAccountOpening } from '@/business/corporate/hooks/useHasStartedAccountOpening';
import { useIsKycRefused } from '@/business/corporate/hooks/useIsKycRefused';
import { useOfferServices } from '@/business/corporate/hooks/useOfferServices';
import { visibleInsuranceServices } from '@/business/corporate/visibleInsuranceServices';
import { LogoutButton } from '@/business/settings/components/LogoutButton';
import { EnumSettingsTestIds } from '@/business/settings/EnumSettingsTestIds';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useFeatureFlipping } from '@/core/features/useFeatureFlipping';
import { useTranslation } from '@/core/texts/I18n';
import { Bank } from '@/ui/icons/Bank';
import { Guarantee } from '@/ui/icons/Guarantee';
import { Information } from '@/ui/icons/Information';
import { Settings } from '@/ui/icons/Settings';
import { Support } from '@/ui/icons/Support';
import { User } from '@/ui/icons/User';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { ListCard } from '@/ui/list/ListCard';
import { WhitePage } from '@/ui/pages/WhitePage';

/**
 * Start of the text keys in the second card: the profile row reads
 * `screens.settings.links.profile.label` and `screens.settings.links.profile.desc`.
 */
const TEXTS = 'screens.settings.links';

/** In its own size: a row would draw it as small as an icon. */
const Logo = () => <AccountBadge />;

/** All that the customer can look up, change or ask. */
export function SettingsScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const offer = useSelector(selectCorporateOffer);
  const subscription = useSelector(selectCorporateActiveSubscription);
  // `some(Boolean)` looks for a real entry: a list holding nothing but undefined gives false,
  // where a check of its length would give true.
  const hasInsurances = useOfferServices(visibleInsuranceServices).offerServices.some(Boolean);
  const hasStartedOpening = useHasStartedAccountOpening();
  // Kept in a constant of its own and joined with `hasStartedOpening` further down. Calling the
  // hook inside that `||` would skip it whenever the first value is true, and hooks must run in
  // the same order at each render.
  const isKycRefused = useIsKycRefused();
  const { canUseVersionNumber } = useFeatureFlipping();

  // `account` is the id of a row in both cards, so an id tells rows apart only within its own
  // card.
  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      scrollViewTestID={EnumSettingsTestIds.SCROLLVIEW}
      contentContainerStyle={{ gap: scaleUsingHeight(20), paddingVertical: scaleUsingHeight(16) }}
    >
      <ListCard
        rows={[
          {
            id: 'account',
            icon: Logo,
            withBackgroundIcon: false,
            variant: EnumListItemVariant.transparent,
            label: t('screens.settings.mySubscription'),
            desc: hasStartedOpening || isKycRefused ? offer?.title : undefined,
            // The offer's title appears above once the opening has started or the identity check
            // was refused; with neither, the description stays undefined even if an offer is
            // known.
            onPress: () => navigate('SUBSCRIPTION'),
          },
        ]}
      />
      <ListCard
        rows={[
          {
            id: 'profile',
            icon: User,
            label: t(`${TEXTS}.profile.label`),
            desc: t(`${TEXTS}.profile.desc`),
            onPress: () => navigate('PROFILE'),
          },
          {
            id: 'account',
            icon: Bank,
            label: t(`${TEXTS}.account.label`),
            desc: t(`${TEXTS}.account.desc`),
            onPress: () => navigate('SETTINGS_BANKS'),
          },
          {
            id: 'insurances',
            icon: Guarantee,
            label: t(`${TEXTS}.insurances.label`),
            desc: t(`${TEXTS}.insurances.desc`),
            hidden: !subscription || !hasInsurances,
            // The row needs both an active subscription and at least one visible insurance
            // service, so lacking either hides it. The nested `screen` makes the insurance
            // navigator open on `INSURANCES_MAIN`.
            onPress: () => navigate('INSURANCES_ROOT', { screen: 'INSURANCES_MAIN' }),
          },
          {
            id: 'settings',
            icon: Settings,
            label: t(`${TEXTS}.settings.label`),
            desc: t(`${TEXTS}.settings.desc`),
            // This is a page of `settingsRoutes`, not an `inner` screen, so it opens over the
            // whole settings navigator with the header declared in its route.
            onPress: () => navigate('SETTINGS_USER_SETTINGS'),
          },
          {
            id: 'help',
            icon: Support,
            label: t(`${TEXTS}.help.label`),
            desc: t(`${TEXTS}.help.desc`),
            onPress: () => navigate('SETTINGS_HELP_ASSISTANCE'),
          },
          {
            id: 'informations',
            icon: Information,
            label: t(`${TEXTS}.informations.label`),
            desc: t(`${TEXTS}.informations.desc`),
            hidden: !canUseVersionNumber,
            // Hidden unless the feature is on, so `InformationsScreen` can't be reached from this
            // list without it.
            onPress: () => navigate('SETTINGS_INFORMATIONS'),
          },
        ]}
      />
      <LogoutButton />
    </WhitePage>
  );
}

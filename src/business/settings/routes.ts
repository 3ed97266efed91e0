/*
 * Declares the settings routes: modals, pages, and `inner` names whose screens are drawn by
 * `HomeSettingsNavigator`. Screens are given as functions that call `require`, so loading this
 * table does not load the screens' modules.
 */
import { type InnerScreen, inner, modal, page } from '@/app/routes/records';
import { THEME } from '@/core/brand/theme';

/** What scrolls beneath the title would make it illegible. */
const ON_WHITE = { backgroundColor: THEME.white };

/**
 * The `inner` names are the same as those in the `SCREENS` list of `HomeSettingsNavigator`. Add,
 * rename or remove one in both places.
 */
export const settingsRoutes = {
  MODAL_TECHNICAL_ERROR: modal<undefined>(
    () => require('./screens/TechnicalErrorScreen').TechnicalErrorScreen,
  ),
  MODAL_CONTACT_SUPPORT: modal<undefined>(
    () => require('./screens/ContactSupportModalScreen').ContactSupportModalScreen,
  ),
  REVIEW_ZELTO_STORE: modal<undefined>(
    () => require('./screens/review/ReviewZeltoStoreModalScreen').ReviewZeltoStoreModalScreen,
  ),
  SETTINGS_USER_SETTINGS: page<undefined>({
    load: () => require('./screens/UserSettingsScreen').UserSettingsScreen,
    header: { title: 'screens.userSettings.title', props: ON_WHITE },
  }),
  SETTINGS_HELP_ASSISTANCE: page<undefined>({
    load: () => require('./screens/HelpAndAssistanceScreen').HelpAndAssistanceScreen,
    header: { title: 'screens.helpAndAssistance.title', props: ON_WHITE },
  }),
  SETTINGS_INFORMATIONS: page<undefined>({
    // No white background is needed here: `InformationsScreen` is not made scrollable, so nothing
    // slides beneath the title.
    load: () => require('./screens/InformationsScreen').InformationsScreen,
    header: { title: 'screens.informations.title' },
  }),
  HOME_SETTINGS_MAIN: page<InnerScreen>({
    // It has no header of its own, because the navigator inside draws one for each of its screens
    // and a second would sit above it.
    load: () => require('./screens/HomeSettingsNavigator').HomeSettingsNavigator,
  }),
  SETTINGS: inner<undefined>(),
  SETTINGS_BANKS: inner<undefined>(),
  SUBSCRIPTION: inner<undefined>(),
  PROFILE: inner<undefined>(),
  PROFILE_USER_INFO: inner<undefined>(),
  PROFILE_CORPORATE: inner<undefined>(),
  PROFILE_CONTRACT: inner<undefined>(),
  PROFILE_OFFER_DETAILS: inner<undefined>(),
  INVOICES_HISTORY: inner<undefined>(),
};

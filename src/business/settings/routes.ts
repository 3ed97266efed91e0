import { type InnerScreen, inner, modal, page } from '@/app/routes/records';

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
  SETTINGS_USER_SETTINGS: page({ header: { title: 'screens.userSettings.title' } }),
  SETTINGS_HELP_ASSISTANCE: page<undefined>({
    load: () => require('./screens/HelpAndAssistanceScreen').HelpAndAssistanceScreen,
    header: { title: 'screens.helpAndAssistance.title' },
  }),
  SETTINGS_INFORMATIONS: page({ header: { title: 'screens.informations.title' } }),
  HOME_SETTINGS_MAIN: page<InnerScreen>({
    load: () => require('./screens/HomeSettingsNavigator').HomeSettingsNavigator,
  }),
  SETTINGS_BANKS: inner<undefined>(),
};

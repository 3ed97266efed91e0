/*
 * Builds the stack in which the whole services area is shown: the list first, then the screens it
 * leads to. The list and two screens of the declaration service are imported outright, while the
 * others are required through `getComponent` when they are first needed. The headers come from
 * three places: the list has its own, the screens that present an offer get a white title from
 * `over`, and the declaration screens keep the defaults of the navigator. Screen names have to
 * match the route tables, because navigation finds a screen by its name alone.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Routes } from '@/app/routes/records';
import { TdaeRouter } from '@/business/tdae/screens/entry/TdaeRouter';
import { TdaeLifecycleScreen } from '@/business/tdae/screens/lifecycle/TdaeLifecycleScreen';
import { THEME } from '@/core/brand/theme';
import { type TextKey, t } from '@/core/texts/I18n';
import { WhiteHeader } from '@/ui/headers/headerPresets';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { ServicesHeader } from './list/ServicesHeader';
import { ServicesScreen } from './list/ServicesScreen';

/**
 * Created once, outside the component. A stack made while drawing would be a new component type
 * each time, and React would mount all its screens again and lose their state.
 */
const Stack = createStackNavigator<Routes>();

/** All partners' screens at once, as most customers open one or two. */
const loadPartners = () => require('./partners/partnerScreens');

/** A header in white over the dark page of a partner. */
const over = (title: TextKey): StackNavigationOptions => ({
  // The key is translated when the header is drawn, not when the options are made. `TextKey` lets
  // the compiler catch a title that has no text.
  header: () => <NavBarLevel2 title={t(title)} style={{ color: THEME.white }} />,
});

/** The list of services, the partners' screens and those of the declaration service. */
export function ServicesNavigator() {
  // The first screen, SERVICES_MAIN, is also where the stack starts, as no initial route is named;
  // moving another above it would change that. `headerMode` and `headerTransparent` come after the
  // spread so that they win over the preset. A transparent header takes no room, so each page
  // begins at the very top, beneath it, and has to leave space itself. The arrow functions given
  // to `getComponent` may be new at every drawing, because the required modules are cached and
  // give the same component again. Passed as `component`, such a function would be taken for a new
  // screen each time and mounted afresh.
  return (
    <Stack.Navigator
      screenOptions={{ ...WhiteHeader.headerOptions, headerMode: 'screen', headerTransparent: true }}
    >
      <Stack.Screen
        name="SERVICES_MAIN"
        component={ServicesScreen}
        options={{ header: () => <ServicesHeader /> }}
      />
      <Stack.Screen
        name="SERVICES_ZETTLE"
        getComponent={() => loadPartners().ZettleScreen}
        options={over('screens.services.paymentTerminal.title')}
      />
      <Stack.Screen
        name="SERVICES_INSURANCES"
        getComponent={() => require('./cardOffers/ServiceInsurancesScreen').ServiceInsurancesScreen}
        options={over('screens.serviceInsurances.title')}
      />
      <Stack.Screen
        name="SIMPLIS_DECADE_GUARANTEE"
        getComponent={() => loadPartners().SimplisDecadeGuarantee}
        options={over('screens.services.tenYearGuarantee.title')}
      />
      <Stack.Screen
        name="SIMPLIS_PROFESSIONAL_RESPONSABILTY"
        getComponent={() => loadPartners().SimplisProfessionalResponsabilty}
        options={over('screens.services.professionalLiability.title')}
      />
      <Stack.Screen
        name="SIMPLIS_HEALTHCARE"
        getComponent={() => loadPartners().SimplisHealthcare}
        options={over('screens.services.healthcare.title')}
      />
      <Stack.Screen
        name="SIMPLIS_PREVOYANCE"
        getComponent={() => loadPartners().SimplisPrevoyance}
        options={over('screens.services.providentInsurance.title')}
      />
      <Stack.Screen
        name="SIMPLIS_MULTIRISK"
        getComponent={() => loadPartners().SimplisMultirisk}
        options={over('screens.services.multiriskInsurance.title')}
      />
      <Stack.Screen
        name="SERVICES_CCPM"
        getComponent={() => loadPartners().CcpmOfferScreen}
        options={over('screens.services.accounting.title')}
      />
      <Stack.Screen
        name="SERVICES_LEGAL"
        getComponent={() => require('./cardOffers/ServiceLegalScreen').ServiceLegalScreen}
        options={over('screens.serviceLegal.title')}
      />
      <Stack.Screen
        name="SERVICES_AFFACTURAGE"
        getComponent={() => loadPartners().FundaraScreen}
        options={over('screens.services.factoring.title')}
      />
      <Stack.Screen
        name="SERVICES_MANSA"
        getComponent={() => loadPartners().MansaScreen}
        options={over('screens.services.credit.title')}
      />
      <Stack.Screen name="SERVICES_TDAE" component={TdaeRouter} />
      <Stack.Screen name="TDAE_LIFECYCLE" component={TdaeLifecycleScreen} />
      <Stack.Screen
        name="TDAE_DECLARATION_DETAILS"
        getComponent={() =>
          require('@/business/tdae/screens/details/TdaeDeclarationDetails').TdaeDeclarationDetails
        }
      />
      <Stack.Screen
        name="TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION"
        getComponent={() =>
          require('@/business/tdae/screens/funnel/TdaeDeclarationFunnel').TdaeDeclarationFunnel
        }
      />
      <Stack.Screen
        name="FINANCING"
        getComponent={() => loadPartners().FinancingScreen}
        options={over('screens.services.financing.title')}
      />
      <Stack.Screen
        name="OTHER_SERVICES_OMBREL"
        getComponent={() => loadPartners().OtherServicesOmbrelScreen}
        options={over('screens.services.otherServicesOMBREL.title')}
      />
      <Stack.Screen
        name="WEBSITE_CREATION"
        getComponent={() => loadPartners().WebsiteCreationScreen}
        options={over('screens.services.websiteCreation.title')}
      />
      <Stack.Screen
        name="DIGITAL_VISIBILITY"
        getComponent={() => loadPartners().DigitalVisibilityScreen}
        options={over('screens.services.digitalVisibility.title')}
      />
    </Stack.Navigator>
  );
}

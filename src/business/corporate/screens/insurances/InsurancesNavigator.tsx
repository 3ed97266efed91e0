/*
 * Builds the stack of the insurance pages: the list first, then one page for each entry of
 * `GUARANTEES`. Route names come from that table, so an entry added there gets its page and header
 * without a change here.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { t, translateOr } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { GUARANTEES, type Guarantee } from './guarantees';
import { InsuranceDetails } from './InsuranceDetails';
import { InsurancesScreen } from './InsurancesScreen';

const Stack = createStackNavigator();

/**
 * Titles are translated while the navigator renders, not when the module loads.
 */
const withTitle = (title: string): StackNavigationOptions => ({
  header: () => <NavBarLevel2 title={title} />,
});

/** One that is too long for the header has a shorter one there. */
function getTitle({ texts }: Guarantee): string {
  const group = `screens.insurances.premium.${texts}` as const;
  // `titleScreen` is the shorter title; without it the header takes the `title` that the list
  // shows too.
  return translateOr(`${group}.titleScreen`, `${group}.title`);
}

export function InsurancesNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerMode: 'screen', headerTransparent: true }}>
      <Stack.Screen
        name="INSURANCES_MAIN"
        component={InsurancesScreen}
        options={withTitle(t('screens.insurances.title'))}
      />
      {GUARANTEES.map((guarantee) => (
        <Stack.Screen key={guarantee.route} name={guarantee.route} options={withTitle(getTitle(guarantee))}>
          {() => <InsuranceDetails guarantee={guarantee} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

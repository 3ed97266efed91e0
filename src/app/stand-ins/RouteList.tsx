import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { Navigation } from '@/app/routes/records';
import { Typography } from '@/design-system/components/typography/Typography';

/** The screens of all stacks around the caller. */
function findNames(navigation: NavigationProp<ReactNavigation.RootParamList> | undefined): string[] {
  if (!navigation) return [];
  const { type, routeNames } = navigation.getState();
  return [...(type === 'stack' ? routeNames : []), ...findNames(navigation.getParent())];
}

/** Every screen of the main stack and the root stack, each opening on a press. */
export function RouteList() {
  const navigation = useNavigation<Navigation>();
  // What is out of view can wait until the rest is shown.
  const [shown, setShown] = useState(20);
  useEffect(() => setShown(Number.POSITIVE_INFINITY), []);
  return findNames(navigation)
    .slice(0, shown)
    .map((name) => (
      <Typography.Link key={name} text={name} onPress={() => navigation.navigate(name as 'TABBAR')} />
    ));
}

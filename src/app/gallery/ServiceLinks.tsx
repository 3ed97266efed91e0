/*
 * Renders one link per service screen, each going through SERVICES_ROOT, the navigator that holds
 * them.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { Typography } from '@/design-system/components/typography/Typography';

/** The services' screens to which nothing else leads. */
export function ServiceLinks() {
  const navigation = useNavigation<Navigation>();
  // The constant assertion keeps the names literal, as the typed navigate call needs.
  return (['SERVICES_INSURANCES', 'SERVICES_LEGAL'] as const).map((screen) => (
    <Typography.Link
      key={screen}
      text={screen}
      onPress={() => navigation.navigate('SERVICES_ROOT', { screen })}
    />
  ));
}

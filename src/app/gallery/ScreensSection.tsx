import { useNavigation } from '@react-navigation/native';
import { featureRoutes } from '@/app/featureRoutes';
import { ServiceLinks } from '@/app/gallery/ServiceLinks';
import { mainRoutes } from '@/app/navigators/mainRoutes';
import type { Navigation, RouteRecord } from '@/app/routes/records';
import { Typography } from '@/design-system/components/typography/Typography';
import { GalleryPage } from './GalleryPage';

/** All but those that only a tab or a navigator of a feature's own holds. */
const NAMES = Object.entries<RouteRecord>({ ...mainRoutes, ...featureRoutes })
  .filter(([, { stack }]) => stack === 'main' || stack === 'root')
  .map(([name]) => name)
  .sort();

/** Every screen of the application, each opening on a press: most have no other way to them yet. */
export function ScreensSection() {
  const navigation = useNavigation<Navigation>();
  return (
    <GalleryPage>
      <ServiceLinks />
      {NAMES.map((name) => (
        <Typography.Link key={name} text={name} onPress={() => navigation.navigate(name as 'TABBAR')} />
      ))}
    </GalleryPage>
  );
}

import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { Typography } from '@/design-system/components/typography/Typography';
import type { GalleryRoutes } from './Gallery';
import { GalleryPage } from './GalleryPage';
import { SECTIONS } from './sections';

export function GalleryList() {
  const navigation = useNavigation<StackNavigationProp<GalleryRoutes>>();
  return (
    <GalleryPage>
      {Object.keys(SECTIONS).map((name) => (
        <Typography.Link
          key={name}
          text={name}
          onPress={() => navigation.navigate('GALLERY_SECTION', { name })}
        />
      ))}
    </GalleryPage>
  );
}

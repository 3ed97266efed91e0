/*
 * Turns the keys of SECTIONS into links. A press passes the key as the name param, with which
 * GallerySection looks up the component to draw, so a new entry in SECTIONS needs no change here.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { Typography } from '@/design-system/components/typography/Typography';
import { GalleryPage } from './GalleryPage';
import { SECTIONS } from './sections';

export function GalleryList() {
  const navigation = useNavigation<Navigation>();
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

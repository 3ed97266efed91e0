import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Carousel } from 'react-native-reanimated-carousel';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import { DotsCarousel } from '@/ui/list/dotsCarousel/DotsCarousel';
import { GalleryPage } from './GalleryPage';

const ACCOUNTS = ['Compte Zelto', 'Banque du Ponant', 'Crédit des Glénan', 'Caisse d’Armor'];

/** Dots under a carousel, and those of a single page. */
export function DotsSection() {
  const progress = useSharedValue(0);
  const still = useSharedValue(0);
  return (
    <GalleryPage>
      <Carousel
        data={ACCOUNTS}
        loop={false}
        progress={progress}
        style={{ height: 150 }}
        renderItem={({ item }) => (
          <View
            style={{
              flex: 1,
              margin: 8,
              borderRadius: 16,
              alignItems: 'center',
              justifyContent: 'center',
              backgroundColor: THEME.primary[90],
            }}
          >
            <Typography.Text text={item} family="MUKTA_BOLD" weight="H4" />
          </View>
        )}
      />
      <DotsCarousel slides={ACCOUNTS} animValue={progress} style={{ container: { alignItems: 'center' } }} />
      <DotsCarousel
        slides={ACCOUNTS.slice(0, 1)}
        animValue={still}
        style={{ container: { alignItems: 'center' } }}
      />
    </GalleryPage>
  );
}

/*
 * Shows the containers with their options: rounded ones with a shadow or with a colour, radius and
 * no default padding, a picture in a circle with and without a badge, and an area that respects
 * the safe edges of the screen. Background colours make the bounds of the last one visible.
 */
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import { ImageInCircle } from '@/ui/containers/ImageInCircle';
import { RoundedContainer } from '@/ui/containers/RoundedContainer';
import { SafeAreaContainer } from '@/ui/containers/SafeAreaContainer';
import { OkRounded } from '@/ui/icons/OkRounded';
import { GalleryPage } from './GalleryPage';
import { PICTURE } from './picture';

/**
 * Places the badge 8 beyond the right and bottom edges of its parent. Without "as const" the
 * position would be typed as any string, which a style does not accept.
 */
const BADGE = { position: 'absolute', right: -8, bottom: -8 } as const;

export function ContainersSection() {
  // The second picture is given a width of 25 and no children, to show the circle small and
  // without a badge.
  return (
    <GalleryPage>
      <RoundedContainer style={{ padding: 16 }} borderColor={THEME.info[100]} shadowed>
        <Typography.Text text="Avec une ombre" />
      </RoundedContainer>
      <RoundedContainer
        style={{ padding: 16 }}
        color={THEME.primary[90]}
        borderColor={THEME.primary.default}
        radius={20}
        withDefaultPadding={false}
      >
        <Typography.Text text="Sans marge autour" />
      </RoundedContainer>
      <ImageInCircle imageProps={{ source: PICTURE }} innerCircleColor={THEME.info[800]}>
        <OkRounded size={32} color={THEME.success.default} style={BADGE} />
      </ImageInCircle>
      <ImageInCircle imageProps={{ source: PICTURE }} width={25} />
      <SafeAreaContainer minPaddingTop={30} style={{ backgroundColor: THEME.info[90] }}>
        <Typography.Text text="30 au-dessus, même sans encoche" />
      </SafeAreaContainer>
    </GalleryPage>
  );
}

import { type FontFamily, Fonts } from '@/design-system/components/typography/Fonts';
import { Typography } from '@/design-system/components/typography/Typography';
import { GalleryPage } from './GalleryPage';

/** A face registered under another name than that of its family falls back to the system's without any error. */
export function FacesSection() {
  return (
    <GalleryPage>
      {(Object.keys(Fonts.FAMILIES) as FontFamily[]).map((family) => (
        <Typography.Text key={family} family={family} weight="H4" text={`Déjà 1 234 € ${family}`} />
      ))}
    </GalleryPage>
  );
}

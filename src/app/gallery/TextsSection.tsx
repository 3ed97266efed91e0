/*
 * Shows the typography components, from a sample of each font size to titles with a brush stroke.
 * The sizes are read from Fonts.SIZES, so a size added there appears here without a change. The
 * rest are single samples, among them two ways to vary the style within a sentence: nested
 * elements in Text, and an array of pieces in MixedText.
 */
import { THEME } from '@/core/brand/theme';
import { type FontSize, Fonts } from '@/design-system/components/typography/Fonts';
import { Typography } from '@/design-system/components/typography/Typography';
import { GalleryPage } from './GalleryPage';

/**
 * Taken out of Typography once, which keeps the samples below short.
 */
const { Text, Title, Subtitle, Link, MixedText, Bold, BrushTitle } = Typography;

export function TextsSection() {
  return (
    <GalleryPage>
      {(Object.keys(Fonts.SIZES) as FontSize[]).map((size) => (
        <Text key={size} family="MONTSERRAT_REGULAR" weight={size} text={`Taille ${size}`} />
      ))}
      <Title text="titre de page" weight="H2" />
      <Subtitle text="Sous-titre" />
      <Link text="Lien à suivre" onPress={() => {}} />
      <Text
        weight="H4"
        family="MUKTA_REGULAR"
        text={
          <>
            Un mot <Bold>en gras</Bold> dans la phrase
          </>
        }
      />
      <MixedText
        weight="H4"
        textFamily="MUKTA_REGULAR"
        textArray={[
          { key: 'start', text: 'Un paragraphe de plusieurs morceaux, dont ' },
          { key: 'link', text: 'un morceau', color: THEME.primary.default, textFamily: 'MUKTA_BOLD' },
          {
            key: 'press',
            text: ' assez long que l’on peut toucher',
            color: THEME.danger.default,
            // Only this piece of the four has a handler, which shows a pressable stretch inside a
            // running paragraph.
            onPress: () => {},
          },
          { key: 'end', text: ', et qui va à la ligne comme un seul texte.' },
        ]}
      />
      <BrushTitle text="Titre sur un coup de pinceau" style={{ marginLeft: 10 }} />
      <BrushTitle
        text="Grand titre"
        family="MONTSERRAT_BOLD"
        weight="H3"
        brushWidth={150}
        brushHeight={30}
        style={{ marginLeft: 10 }}
      />
    </GalleryPage>
  );
}

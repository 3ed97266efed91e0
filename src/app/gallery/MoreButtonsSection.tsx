/*
 * Shows the buttons beyond the plain ones: with icons on either side, with a long label, round a
 * lone icon, for copying an address, and as tiles. The first one runs a real loading cycle, the
 * others are still.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Icons } from '@/ui/icons/Icons';
import { GalleryPage } from './GalleryPage';

/**
 * Icon is the button and Icons the set of drawings. Primary, Secondary and Ternary take an icon as
 * a component, while Icon takes a ready element.
 */
const { Primary, Secondary, Ternary, Icon, CopyMail, IconsWithLabel } = Buttons;

export function MoreButtonsSection() {
  const [isLoading, setIsLoading] = useState(false);
  const load = () => {
    setIsLoading(true);
    // Stands for the end of a request: the button leaves its loading state after 1.5 seconds.
    setTimeout(() => setIsLoading(false), 1500);
  };
  return (
    <GalleryPage>
      <View>
        <Primary label="Charge au toucher" icon={Icons.Send} loading={isLoading} onPress={load} />
        <Secondary label="Une action dont le nom prend deux lignes de bouton" icon={Icons.DownloadArrow} />
        <Ternary label="À gauche" icon={Icons.Plus} />
        <Ternary label="À droite" icon={Icons.ArrowRight} withIconRight withoutSpacing />
      </View>
      <Icon icon={<Icons.Settings />} label="Réglages" style={{ alignSelf: 'center' }} />
      <CopyMail mail="support@zelto.example" notificationBody="Écrivez-nous quand vous voulez." />
      <IconsWithLabel
        leftIcon={Icons.DocumentText}
        rightIcon={Icons.ArrowRight}
        title="Déclaration"
        label="Déclarez votre chiffre d’affaires du trimestre"
      />
      <IconsWithLabel leftIcon={Icons.DocumentText} label="Tuile désactivée" disabled />
    </GalleryPage>
  );
}

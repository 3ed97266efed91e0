import type { ImageSourcePropType } from 'react-native';
import { BRAND, type Brand } from '@/core/brand/brand';

const ICONS: Record<Brand, ImageSourcePropType> = {
  zelto: require('@assets/img/favicon-zelto.png'),
  keldra: require('@assets/img/favicon-keldra.png'),
  ombrel: require('@assets/img/favicon-ombrel.png'),
};

/** The icon of the edition, for rows that show a picture. */
export const favicon = ICONS[BRAND];

/*
 * Pairs each page's title and text with its drawing, for the carousel to map over.
 */
import type { ComponentType } from 'react';
import { t } from '@/core/texts/I18n';
import { AccountPicture } from './AccountPicture';
import { BookkeepingPicture } from './BookkeepingPicture';
import { InvoicePicture } from './InvoicePicture';
import type { LandingPictureProps } from './LandingPicture';
import { SupportPicture } from './SupportPicture';

/**
 * The texts are looked up once, when the module loads, not at each render.
 */
const slide = (page: 'page1' | 'page2' | 'page3' | 'page4', Picture: ComponentType<LandingPictureProps>) => ({
  title: t(`screens.signup.appCarousel.${page}.title`),
  text: t(`screens.signup.appCarousel.${page}.text`),
  Picture,
});

/**
 * Swiped through in this order. Titles must differ, as they serve as keys.
 */
export const appCarouselSlides = [
  slide('page1', AccountPicture),
  slide('page2', InvoicePicture),
  slide('page3', BookkeepingPicture),
  slide('page4', SupportPicture),
];

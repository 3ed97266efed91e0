import { modal } from '@/app/routes/records';
import { navigationRef } from '@/core/navigation/navigationRef';
import { followLinks } from '@/platform/links';

export const galleryRoutes = {
  GALLERY: modal<undefined>(() => require('./GalleryList').GalleryList),
  GALLERY_SECTION: modal<{ name: string }>(() => require('./GallerySection').GallerySection),
};

/** "#gallery" behind the browser's address opens the list of sections, "#gallery/buttons" the section above it, too. */
export function getGalleryState() {
  const [start, name] = globalThis.location?.hash.split('/') ?? [];
  if (start !== '#gallery') return undefined;
  const isSection = name in require('./sections').SECTIONS;
  const section = isSection ? [{ name: 'GALLERY_SECTION', params: { name } }] : [];
  const routes: { name: string; params?: { name: string } }[] = [
    { name: 'APP' },
    { name: 'GALLERY' },
    ...section,
  ];
  return { routes };
}

// An address that is typed while the application runs leads here, too, with the user still signed in.
followLinks(() => {
  const [, ...pages] = getGalleryState()?.routes ?? [];
  for (const { name, params } of pages) navigationRef.navigate(name as 'GALLERY_SECTION', params!);
});

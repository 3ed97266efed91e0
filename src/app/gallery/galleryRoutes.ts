import { modal } from '@/app/routes/records';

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
  return { routes: [{ name: 'APP' }, { name: 'GALLERY' }, ...section] };
}

/**
 * The development gallery. The variable is written into the bundle as a constant (metro.config.js), so that a shipped
 * one drops the branch and with it the whole gallery.
 */
export function getGallery(): typeof import('./gallery/galleryRoutes') | undefined {
  if (process.env.EXPO_PUBLIC_GALLERY === 'true') return require('./gallery/galleryRoutes');
}

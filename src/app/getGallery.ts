import type { ComponentType } from 'react';

/**
 * The development gallery, when the browser's address asks for it. The variable is written into the bundle as a
 * constant (metro.config.js), so that a shipped one drops the branch and with it the whole gallery.
 */
export function getGallery(): ComponentType | undefined {
  if (process.env.EXPO_PUBLIC_GALLERY === 'true') {
    if (globalThis.location?.hash.startsWith('#gallery')) return require('./gallery/Gallery').Gallery;
  }
}

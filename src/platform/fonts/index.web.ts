import { Asset } from 'expo-asset';
import type { FaceFiles } from './index';

/**
 * Phones have emojis; a browser on a bare machine draws boxes. `emoji.ttf` holds those of our own texts, cut out of Noto
 * Color Emoji with the `subset` tool of fontTools.
 */
const EMOJIS = 'U+1F300-1FAFF';
const EMOJI_FONTS = ['Apple Color Emoji', 'Segoe UI Emoji', 'Noto Color Emoji'];

let isDeclared = false;

/** A browser loads each face with the first text that needs it, and shows the text as soon as the face is there. */
export function useFaces(files: FaceFiles): boolean {
  if (!isDeclared) {
    const addressOf = (file: number) => `url("${Asset.fromModule(file).uri}")`;
    const locals = EMOJI_FONTS.map((name) => `local("${name}")`);
    const emojis = [...locals, addressOf(require('@assets/fonts/emoji.ttf'))].join();
    for (const [name, file] of Object.entries(files)) {
      document.fonts.add(new FontFace(name, addressOf(file)));
      document.fonts.add(new FontFace(name, emojis, { unicodeRange: EMOJIS }));
    }
    isDeclared = true;
  }
  return true;
}

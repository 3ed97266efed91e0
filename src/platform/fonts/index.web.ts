import { Asset } from 'expo-asset';
import type { FaceFiles } from './index';

/** Phones bring their own, not every computer does. The file holds those of our texts, drawn by Noto Color Emoji. */
const EMOJI = require('@assets/fonts/emoji.ttf');

let isDeclared = false;

/** A browser loads each face with the first text that needs it, and shows the text as soon as the face is there. */
export function useFaces(files: FaceFiles): boolean {
  if (!isDeclared) {
    const emoji = `local("Apple Color Emoji"), url("${Asset.fromModule(EMOJI).uri}")`;
    for (const [name, file] of Object.entries(files)) {
      document.fonts.add(new FontFace(name, `url("${Asset.fromModule(file).uri}")`));
      document.fonts.add(new FontFace(name, emoji, { unicodeRange: 'U+1F300-1FAFF' }));
    }
    isDeclared = true;
  }
  return true;
}

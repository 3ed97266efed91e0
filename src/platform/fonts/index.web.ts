import { Asset } from 'expo-asset';
import type { FaceFiles } from './index';

let isDeclared = false;

/** A browser loads each face with the first text that needs it, and shows the text as soon as the face is there. */
export function useFaces(files: FaceFiles): boolean {
  if (!isDeclared) {
    for (const [name, file] of Object.entries(files)) {
      document.fonts.add(new FontFace(name, `url("${Asset.fromModule(file).uri}")`));
    }
    isDeclared = true;
  }
  return true;
}

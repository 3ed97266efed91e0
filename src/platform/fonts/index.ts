import { useFonts } from 'expo-font';

/** Files of font faces by their names. */
export type FaceFiles = Record<string, number>;

/** Says when texts can be drawn. A face that fails to load is left to the system's: better than no application. */
export function useFaces(files: FaceFiles): boolean {
  const [isLoaded, error] = useFonts(files);
  return isLoaded || error !== null;
}

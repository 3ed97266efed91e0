/*
 * Binds the names of font faces to the files in Expo's font packages, and hands the table to the
 * platform's `useFaces`. Each face is imported by its own path, so weights that are not named here
 * stay out of the bundle. On a phone the hook turns true once loading has ended, well or badly; in
 * a browser it is true from the first call, and faces arrive as texts need them.
 */
import { Inconsolata_300Light } from '@expo-google-fonts/inconsolata/300Light';
import { Inconsolata_400Regular } from '@expo-google-fonts/inconsolata/400Regular';
import { Inconsolata_500Medium } from '@expo-google-fonts/inconsolata/500Medium';
import { Inconsolata_700Bold } from '@expo-google-fonts/inconsolata/700Bold';
import { Inconsolata_800ExtraBold } from '@expo-google-fonts/inconsolata/800ExtraBold';
import { Montserrat_100Thin } from '@expo-google-fonts/montserrat/100Thin';
import { Montserrat_300Light } from '@expo-google-fonts/montserrat/300Light';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_600SemiBold } from '@expo-google-fonts/montserrat/600SemiBold';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Montserrat_800ExtraBold } from '@expo-google-fonts/montserrat/800ExtraBold';
import { Montserrat_900Black } from '@expo-google-fonts/montserrat/900Black';
import { Mukta_300Light } from '@expo-google-fonts/mukta/300Light';
import { Mukta_400Regular } from '@expo-google-fonts/mukta/400Regular';
import { Mukta_500Medium } from '@expo-google-fonts/mukta/500Medium';
import { Mukta_700Bold } from '@expo-google-fonts/mukta/700Bold';
import { Mukta_800ExtraBold } from '@expo-google-fonts/mukta/800ExtraBold';
import { useFaces } from '@/platform/fonts';
import type { FontFace } from './Fonts';

/**
 * A key is the family name under which the face is registered, so a style has to spell it the same
 * way. The `Record` over `FontFace` makes the compiler ask for a file for each name in that type.
 * The table stands outside the hook, so each render passes the same object; the browser's
 * `useFaces` registers only the table of its first call.
 */
const FACES: Record<FontFace, number> = {
  'Montserrat-Thin': Montserrat_100Thin,
  'Montserrat-Light': Montserrat_300Light,
  'Montserrat-Regular': Montserrat_400Regular,
  'Montserrat-Medium': Montserrat_500Medium,
  'Montserrat-SemiBold': Montserrat_600SemiBold,
  'Montserrat-Bold': Montserrat_700Bold,
  'Montserrat-ExtraBold': Montserrat_800ExtraBold,
  'Montserrat-Black': Montserrat_900Black,
  'Mukta-Light': Mukta_300Light,
  'Mukta-Regular': Mukta_400Regular,
  'Mukta-Medium': Mukta_500Medium,
  'Mukta-Bold': Mukta_700Bold,
  'Mukta-ExtraBold': Mukta_800ExtraBold,
  'Inconsolata-Light': Inconsolata_300Light,
  'Inconsolata-Regular': Inconsolata_400Regular,
  'Inconsolata-Medium': Inconsolata_500Medium,
  'Inconsolata-Bold': Inconsolata_700Bold,
  'Inconsolata-ExtraBold': Inconsolata_800ExtraBold,
};

/** Says when texts can be drawn. */
export const useFontFaces = (): boolean => useFaces(FACES);

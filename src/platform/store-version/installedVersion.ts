/*
 * Gives the installed application's version, or an empty text without one.
 */
import { nativeApplicationVersion } from 'expo-application';

export const installedVersion = nativeApplicationVersion ?? '';

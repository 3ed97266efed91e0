import type names from '../settings.json';

type Brand = 'zelto' | 'keldra' | 'ombrel';

/** Every value is a text; a switch is on exactly when it is "true". */
export type Settings = { BRAND: Brand } & { [Name in Exclude<keyof typeof names, 'BRAND'>]?: string };

/** Fixed when the application is built (metro.config.js). */
export const SETTINGS: Settings = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{"BRAND":"zelto"}');

import { getErrorCode } from '@/core/errors/getErrorCode';
import { hasText, I18n, type TextKey } from '@/core/texts/I18n';

type ServerError = { message?: unknown; rawData?: { message?: unknown } };

const isSentence = (text: unknown): text is string => typeof text === 'string' && /\S\s+\S/.test(text);

/** The French text that tells the user of an error: never a raw key, never the transport's English. */
export function getErrorText(error: unknown, fallbackKey: TextKey = 'errors.front.unknown_error'): string {
  const { message, rawData } = (error ?? {}) as ServerError;
  const key = [`${message}`, `errors.back.${getErrorCode(error)}`].find(hasText);
  if (key) return I18n.t(key as TextKey);
  return isSentence(rawData?.message) ? rawData.message : I18n.t(fallbackKey);
}

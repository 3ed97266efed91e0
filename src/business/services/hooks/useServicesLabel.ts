import { type TextKey, useTranslation } from '@/core/texts/I18n';

/** STAND-IN useServicesLabel: always the plural. */
export function useServicesLabel(key: TextKey): string {
  const { t } = useTranslation();
  return t(key, { count: 2 });
}

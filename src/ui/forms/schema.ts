import { defaultLocale, setLocale, string } from 'yup';
import { t } from '@/core/texts/I18n';

// The library speaks English. Of a rule without a text of its own we only say that the value is invalid.
const invalid = t('errors.mixed.default');
for (const [type, rules] of Object.entries(defaultLocale)) {
  setLocale({ [type]: Object.fromEntries(Object.keys(rules).map((rule) => [rule, invalid])) });
}
setLocale({ mixed: { required: t('errors.mixed.required') }, string: { email: t('errors.string.email') } });

/** Spaces alone are no name. */
export const nameRule = (message?: string) => string().required(message).matches(/\S/, message);

export { array, boolean, number, object, string } from 'yup';

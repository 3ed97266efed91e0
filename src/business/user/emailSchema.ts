import { t } from '@/core/texts/I18n';
import { string } from '@/ui/forms/schema';

const message = t('screens.signup.infos.form.error.email');

/** The address of somebody who has an account already. */
export const emailSchema = string().trim().email(message).required(message);

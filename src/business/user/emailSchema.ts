import { string } from 'yup';
import { t } from '@/core/texts/I18n';

const message = t('screens.signup.infos.form.error.email');

/** The address of somebody who has an account already. */
export const emailSchema = string().email(message).required(message);

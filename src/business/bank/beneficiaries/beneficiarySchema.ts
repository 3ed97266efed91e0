import { isValidIBAN } from 'ibantools';
import { t } from '@/core/texts/I18n';
import { regexBic } from '@/ui/forms/inputPatterns';
import { nameRule, string } from '@/ui/forms/schema';

/** The rules of the fields in which a new beneficiary is typed, in either case. */
export const BENEFICIARY_RULES = {
  nameAccount: nameRule(t('screens.addBeneficiary.nameError')),
  iban: string()
    .required()
    .test('iban', t('screens.addBeneficiary.ibanError.invalid'), (iban = '') =>
      isValidIBAN(iban.toUpperCase()),
    ),
  bic: string()
    .required()
    .test('bic', t('screens.addBeneficiary.bicError'), (bic = '') => regexBic.test(bic.toUpperCase())),
};

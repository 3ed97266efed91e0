/*
 * Builds the sentence beside the terms checkbox out of five parts of text, two of which open a
 * contract document when pressed. SignUpPasswordScreen hands the component itself, not an element,
 * to CheckboxWithLabel as its label.
 */
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { THEME } from '@/core/brand/theme';
import { openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

const { CGU_ZELTO_PLATFORM, DATA_PROTECTION } = BRAND_CONFIG.contractLinks;

/**
 * Spread into a part of the text, this gives it a colour and a press of its own; the parts without
 * it have neither.
 */
const linkTo = (url: string) => ({ color: THEME.primary.default, onPress: () => openURL(url) });

/** What everybody who signs up has to accept. */
export function TermsLabel() {
  const { t } = useTranslation();
  return (
    <Typography.MixedText
      weight="H5"
      textFamily="MUKTA_REGULAR"
      textArray={[
        { key: 'part1', text: t('screens.signup.password.terms.part1') },
        { key: 'part2', text: t('screens.signup.password.terms.part2'), ...linkTo(CGU_ZELTO_PLATFORM) },
        { key: 'part3', text: t('screens.signup.password.terms.part3') },
        { key: 'part4', text: t('screens.signup.password.terms.part4'), ...linkTo(DATA_PROTECTION) },
        { key: 'part5', text: t('screens.signup.password.terms.part5', { defaultValue: '' }) },
      ]}
    />
  );
}

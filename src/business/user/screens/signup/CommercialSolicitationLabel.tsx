/*
 * Shows one sentence in three parts, of which the middle one is coloured and opens a link. The
 * link comes from the translations or, failing that, from the brand's configuration.
 */
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { THEME } from '@/core/brand/theme';
import { openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

/** What a new user may allow the edition's bank. */
export function CommercialSolicitationLabel() {
  const { t } = useTranslation();
  // `||` and not `??`, so that a text which is there but empty gives way to the brand's link too.
  const url =
    t('screens.signup.password.commercialSolicitation.part2Link', { defaultValue: '' }) ||
    BRAND_CONFIG.contractLinks.OPERATOR_DATA_PROTECTION;
  return (
    <Typography.MixedText
      weight="H5"
      textFamily="MUKTA_REGULAR"
      textArray={[
        {
          key: 'part1',
          text: t('screens.signup.password.commercialSolicitation.part1', { defaultValue: '' }),
        },
        {
          key: 'part2',
          text: t('screens.signup.password.commercialSolicitation.part2', { defaultValue: '' }),
          color: THEME.primary.default,
          // Without either link the press does nothing.
          onPress: () => url && openURL(url),
        },
        {
          key: 'part3',
          text: t('screens.signup.password.commercialSolicitation.part3', { defaultValue: '' }),
        },
      ]}
    />
  );
}

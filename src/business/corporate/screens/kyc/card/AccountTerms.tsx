/*
 * Draws the checkbox with which the user accepts the terms, its label holding links to two
 * contract documents. The tick and the error belong to the parent: the code here shows them and
 * reports a change through onChange. The same error goes to the checkbox and to the legend under
 * it.
 */
import { View } from 'react-native';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { THEME } from '@/core/brand/theme';
import { openURL } from '@/core/navigation/navigationHelpers';
import { t } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { CheckboxWithLabel } from '@/ui/forms/CheckboxWithLabel';
import { FieldLegend } from '@/ui/forms/FieldLegend';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';

const { ACCOUNT_TOS, TARIFF_TOS } = BRAND_CONFIG.contractLinks;

/**
 * Without an address the text still looks like a link, but onPress is undefined and a press does
 * nothing.
 */
const linkTo = (url?: string) => ({
  color: THEME.primary.default,
  textFamily: 'MUKTA_BOLD' as const,
  onPress: url ? () => void openURL(url) : undefined,
});

/**
 * The space before the first link is added to part1 and the one after it to part3, so neither
 * belongs to what can be pressed.
 */
const TermsLabel = ({ color }: { color?: string }) => (
  <Typography.MixedText
    weight="H5"
    textFamily="MUKTA_REGULAR"
    textArray={[
      { key: 'part1', text: `${t('screens.kyc.card.validOffer.cgu.part1')} `, color },
      { key: 'part2', text: t('screens.kyc.card.validOffer.cgu.part2'), ...linkTo(ACCOUNT_TOS) },
      { key: 'part3', text: ` ${t('screens.kyc.card.validOffer.cgu.part3')}`, color },
      { key: 'part4', text: t('screens.kyc.card.validOffer.cgu.part4'), ...linkTo(TARIFF_TOS) },
    ]}
  />
);

type AccountTermsProps = { isAccepted: boolean; onChange: (isAccepted: boolean) => void; error?: string };

/** The terms of the account and its card. */
export function AccountTerms({ isAccepted, onChange, error }: AccountTermsProps) {
  return (
    <FieldWrapper>
      <View style={{ paddingHorizontal: 10 }}>
        <CheckboxWithLabel
          label={TermsLabel}
          value={isAccepted}
          onChange={onChange}
          error={error}
          style={{ paddingBottom: 0 }}
        />
      </View>
      <FieldLegend error={error} touched staticBottom />
    </FieldWrapper>
  );
}

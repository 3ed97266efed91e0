/*
 * Shows the mandate as a card of rows, a checkbox with the terms and the button that confirms. The
 * parent loads the details and owns the request; the only state kept here is the tick. Ticking
 * enables the button, a press calls onCtaPress, and isPosting comes down from the parent while the
 * request runs. The same amount fills the cost row and the terms, so the two can't differ.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import type { UserSepaDetails } from '@/business/corporate/corporateTypes';
import { useSupportLinks } from '@/business/corporate/hooks/useSupportLinks';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatIBAN } from '@/core/format/formatIBAN';
import { openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { CheckboxWithLabel } from '@/ui/forms/CheckboxWithLabel';
import { Account } from '@/ui/icons/Account';
import { Deposit } from '@/ui/icons/Deposit';
import { DocumentEdit } from '@/ui/icons/DocumentEdit';
import { MoneyCoins } from '@/ui/icons/MoneyCoins';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { MandateLineView } from './MandateLineView';

type OnboardingSepaMandateViewProps = {
  /**
   * The parent renders this view only once the amount is known. A missing name, email or IBAN just
   * drops its row.
   */
  details: UserSepaDetails;
  /**
   * True while the confirmation is on its way; the button then shows as loading.
   */
  isPosting: boolean;
  /**
   * Sends the confirmation. The view doesn't wait for a result: the parent decides where to go
   * next.
   */
  onCtaPress: () => void;
};

/**
 * The amount is renamed to price, the parameter that the mandate texts take.
 */
export function OnboardingSepaMandateView({
  details: { name, email, iban, amount: price },
  isPosting,
  onCtaPress,
}: OnboardingSepaMandateViewProps) {
  const { t } = useTranslation();
  // Local state, so a newly mounted view starts unticked and asks for consent again.
  const [isAccepted, setIsAccepted] = useState(false);
  // One id is asked for, so only the first link is taken. Without one, brochure is undefined and
  // the terms stand alone, with no link after them.
  const [brochure] = useSupportLinks([EnumOfferServiceId.PRICE_BROCHURE]).supportLinks;

  // An absent IBAN is passed on as it is, since formatIBAN is called only with a value.
  return (
    <ScrollView contentContainerStyle={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(16) }}>
      <WhiteRoundedContainer shadowed radius={16} withDefaultPadding={false} style={{ gap: 12, padding: 16 }}>
        <Typography.Text
          text={t('onboardingSepa.mandate.title')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
        />
        <MandateLineView icon={Account} label={t('onboardingSepa.mandate.owner')} value={name} />
        <MandateLineView icon={DocumentEdit} label={t('onboardingSepa.mandate.email')} value={email} />
        <MandateLineView
          icon={Deposit}
          label={t('onboardingSepa.mandate.iban').toUpperCase()}
          value={iban && formatIBAN(iban)}
        />
        <MandateLineView
          icon={MoneyCoins}
          label={t('onboardingSepa.mandate.cost').toUpperCase()}
          value={t('onboardingSepa.mandate.pricePerMonth', { price })}
        />
      </WhiteRoundedContainer>
      <CheckboxWithLabel
        value={isAccepted}
        onChange={setIsAccepted}
        label={({ color }) => (
          <Typography.MixedText
            weight="H5"
            textFamily="MUKTA_REGULAR"
            textArray={[
              { key: 'terms', text: `${t('onboardingSepa.mandate.terms', { price })} `, color },
              ...(brochure
                ? [
                    {
                      key: 'brochure',
                      text: t('onboardingSepa.mandate.termsLink'),
                      color: THEME.primary.default,
                      // A brochure may come without a redirectionUrl, and openURL is called only
                      // with one.
                      onPress: () => {
                        if (brochure.redirectionUrl) openURL(brochure.redirectionUrl);
                      },
                    },
                  ]
                : []),
            ]}
          />
        )}
      />
      <Buttons.Primary
        label={t('onboardingSepa.mandate.cta')}
        withoutSpacing
        disabled={!isAccepted}
        loading={isPosting}
        onPress={onCtaPress}
      />
    </ScrollView>
  );
}

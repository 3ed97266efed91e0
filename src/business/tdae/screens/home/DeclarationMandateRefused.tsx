/*
 * Tells the customer that the mandate is refused and offers a button that runs the verification
 * hook again. The explanation ends in a link, which is why it is passed as a MixedText and not as
 * a plain string.
 */
import { View } from 'react-native';
import { useCorporateTdaeVerify } from '@/business/tdae/hooks/useCorporateTdaeVerify';
import { makeUrssafLink } from '@/business/tdae/urssafLink';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { DeclarationNotAvailable } from './DeclarationNotAvailable';

/** We may no longer declare for the company, unless it lets us again. */
export function DeclarationMandateRefused() {
  const { t } = useTranslation();
  // The hook's loading flag goes to the button, so the customer sees that a request is under way.
  const [verify, { isLoading }] = useCorporateTdaeVerify();
  // The button stands outside the scrolling notice, so it stays in view however long the text is.
  return (
    <View style={{ flex: 1 }}>
      <DeclarationNotAvailable
        title={t('screens.services.urssaf.cancelTdaeMandate.screen.title')}
        text={
          <MixedText
            weight="H4"
            textFamily="MUKTA_REGULAR"
            textArray={[
              { key: 'text', text: t('screens.services.urssaf.cancelTdaeMandate.screen.text') },
              makeUrssafLink(),
            ]}
          />
        }
      />
      <Buttons.Primary
        label={t('screens.services.urssaf.cancelTdaeMandate.screen.cta')}
        loading={isLoading}
        onPress={verify}
      />
    </View>
  );
}

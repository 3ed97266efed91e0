/*
 * Asks for consent to the terms before an offer is ordered. The route brings the `offerId`, the
 * checkbox unlocks the button, and the button sends the order through `useAsync`. Its state,
 * `order`, drives the button's loading look and the lock on going back. Only a result that isn't
 * an error leads on, to the tabs with the list of steps above them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { updateCorporateOffer } from '@/business/corporate/corporateActions';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { openURL } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { showTabs } from '@/core/navigation/showTabs';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { t } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Message } from '@/ui/block/Message';
import { IllustrationContainer } from '@/ui/containers/IllustrationContainer';
import { CheckboxWithLabel } from '@/ui/forms/CheckboxWithLabel';
import { Cross } from '@/ui/icons/Cross';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';
import { Congratulations } from '@/ui/pictures/Congratulations';

const TEXTS = 'screens.kyc.selectOffer.confirmModal';
const { CGU_ZELTO_PLATFORM, TARIFF_TOS } = BRAND_CONFIG.contractLinks;

/**
 * Spread into an entry of `textArray`. Without an address the words keep the link's colour, but a
 * press on them does nothing.
 */
const linkTo = (url?: string) => ({
  color: THEME.primary.default,
  onPress: url ? () => void openURL(url) : undefined,
});

/**
 * Handed to the checkbox as a component, not as an element. Declared out here it stays the same
 * component from one render to the next; made inside the screen, it would be mounted anew at each
 * tick of the box.
 */
const TermsLabel = () => (
  <Typography.MixedText
    weight="H5"
    textFamily="MUKTA_REGULAR"
    textArray={[
      { key: 'part1', text: t(`${TEXTS}.terms.part1`) },
      { key: 'part2', text: t(`${TEXTS}.terms.part2`), ...linkTo(CGU_ZELTO_PLATFORM) },
      { key: 'part3', text: t(`${TEXTS}.terms.part3`) },
      { key: 'part4', text: t(`${TEXTS}.terms.part4`), ...linkTo(TARIFF_TOS) },
    ]}
  />
);

/**
 * The tabs come first and the steps go on top, so that closing the steps leads to the home tab and
 * not back to the offers.
 */
function openSteps() {
  showTabs({ screen: 'TABBAR_HOME', params: { screen: 'Home' } });
  navigationRef.navigate('MODAL_KYC');
}

/** The user accepts the terms and takes the offer. */
export function ConfirmOfferScreen({ route }: ScreenProps<'MODAL_CONFIRM_OFFER'>) {
  const [isAccepted, setIsAccepted] = useState(false);
  // The check matters: without it, an order that failed would open the steps as if the offer had
  // been taken.
  const [confirm, order] = useAsync<[], unknown>(() => updateCorporateOffer(route.params.offerId), {
    // A failure comes as the result, and the user may try again.
    onSuccess: (result) => !(result instanceof Error) && openSteps(),
  });
  // While the order is under way, going back must not remove the screen, or the outcome would
  // arrive with nobody there to see it or try again.
  useNoWayBack(order);

  return (
    <AdaptiveModal backIcon={Cross} header={t(`${TEXTS}.header`)}>
      <View style={{ padding: scaleUsingWidth(20), gap: scaleUsingHeight(12) }}>
        <IllustrationContainer source={Congratulations} color={THEME.primary[90]} />
        <Typography.Text
          text={t(`${TEXTS}.title`)}
          family="MUKTA_BOLD"
          weight="H3"
          centered
          style={{ lineHeight: scaleUsingWidth(32) }}
        />
        <Typography.Text
          text={t(`${TEXTS}.desc`)}
          family="MUKTA_REGULAR"
          weight="H4"
          color={THEME.info[500]}
          centered
        />
        <Message
          content={
            <CheckboxWithLabel
              label={TermsLabel}
              value={isAccepted}
              onChange={setIsAccepted}
              style={{ paddingBottom: 0 }}
            />
          }
        />
        <Buttons.Primary
          label={t('common.confirm')}
          withoutSpacing
          noMargin
          disabled={!isAccepted}
          loading={order.isLoading}
          onPress={confirm}
        />
      </View>
    </AdaptiveModal>
  );
}

/*
 * Draws the offer as a box with a picture that rises above its top edge. Box and picture are
 * siblings, so the box leaves room by a margin and a padding worked out from the picture's
 * measures. The button below leads either to finishing the account or to the offer's details.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import {
  selectCorporateOffer,
  selectIsStriclyManagementToolsOffer,
  selectValidatedGlobalStatus,
} from '@/business/corporate/corporateSelectors';
import { useOfferActions } from '@/business/corporate/hooks/useOfferActions';
import { OfferPicture } from '@/business/settings/components/OfferPicture';
import { useSubscriptionDate } from '@/business/settings/hooks/useSubscriptionDate';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { RoundedContainer } from '@/ui/containers/RoundedContainer';

/**
 * raisedBy is the part above the box. Here the margin is 55 and the padding 133 - 55 + 8 = 86, so
 * the title starts at 141, which is 8 below the picture.
 */
const CARD = { width: 158, height: 133, raisedBy: 55 };
/**
 * The same sum gives 96 and 140 - 96 + 8 = 52, so the title starts at 148, again 8 below the
 * picture.
 */
const STAR = { width: 140, height: 140, raisedBy: 96 };

/** The subscribed offer, and what the customer can do about it. */
export function OfferCard() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // AccountNextActionNotification checks for an offer before it draws the card; without one the
  // title would be empty.
  const title = useSelector(selectCorporateOffer)?.title ?? '';
  // Once true, the button shows the details even if canCreateProAccount still holds.
  const isValidated = useSelector(selectValidatedGlobalStatus);
  const { canCreateProAccount } = useOfferActions();
  const subscriptionDate = useSubscriptionDate();
  // Must agree with the picture that OfferPicture draws: it is given both widths but not this
  // choice, and a mismatch would leave the title too high or too low.
  const picture = useSelector(selectIsStriclyManagementToolsOffer) ? STAR : CARD;

  return (
    <View style={{ alignSelf: 'stretch', marginHorizontal: scaleUsingWidth(16) }}>
      <RoundedContainer
        shadowed
        borderColor={THEME.info[100]}
        withDefaultPadding={false}
        containerStyle={{ marginTop: scaleUsingWidth(picture.raisedBy) }}
        style={{ paddingTop: scaleUsingWidth(picture.height - picture.raisedBy + 8) }}
      >
        <Typography.Text text={title} role="heading" family="MUKTA_BOLD" weight="H4" centered />
        {subscriptionDate && (
          <Typography.Text
            text={subscriptionDate}
            family="MUKTA_REGULAR"
            weight="H6"
            color={THEME.info[400]}
            centered
          />
        )}
        <View style={{ marginVertical: scaleUsingHeight(16) }}>
          {canCreateProAccount && !isValidated ? (
            <Buttons.Primary
              noMargin
              label={t('common.finalizeAccountCreation')}
              onPress={() => navigate('MODAL_KYC')}
            />
          ) : (
            <Buttons.Secondary
              label={t('offers.seeOfferDetails')}
              onPress={() => navigate('PROFILE_OFFER_DETAILS')}
            />
          )}
        </View>
      </RoundedContainer>
      {/* Beside the box, which would cut off what reaches above its edge. */}
      <View style={{ position: 'absolute', top: 0, alignSelf: 'center' }}>
        <OfferPicture cardSize={CARD.width} starSize={STAR.width} />
      </View>
    </View>
  );
}

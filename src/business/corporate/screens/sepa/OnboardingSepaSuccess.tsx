/*
 * Tells the user that the direct debit is set up and what it costs, then lets them in. The press
 * hands the sign-in payload to handleSignin through useAsync, whose loading flag drives the
 * button. The mandate step resets the navigation on its way here, so no earlier step lies behind
 * this one.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  selectCorporateOfferPrice,
  selectCorporateUserSepaDetails,
} from '@/business/corporate/corporateSelectors';
import { useHandleSignin } from '@/business/user/hooks/useHandleSignin';
import { useHandleSigninPayload } from '@/business/user/hooks/useHandleSigninPayload';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { OnboardingSuccess } from '@/ui/pictures/OnboardingSuccess';

/** Last step: the direct debit stands, and the way in goes on. */
export function OnboardingSepaSuccess() {
  const { t } = useTranslation();
  const offerPrice = useSelector(selectCorporateOfferPrice);
  const acceptedAmount = useSelector(selectCorporateUserSepaDetails)?.amount;
  // The price of the offer comes first, and the amount of the accepted mandate fills in when the
  // offer has none. An offer price of 0 counts as known and is kept.
  const price = offerPrice ?? acceptedAmount;
  const handleSignin = useHandleSignin();
  const payload = useHandleSigninPayload();
  // The sign-in runs through useAsync so that the button can show it as under way: two quick
  // presses must let the user in only once.
  const [enter, { isLoading }] = useAsync(() => handleSignin(payload));

  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: scaleUsingHeight(16),
        padding: scaleUsingWidth(16),
      }}
    >
      <OnboardingSuccess />
      <Typography.Text
        text={t('onboardingSepa.success.title')}
        role="heading"
        family="MUKTA_BOLD"
        weight="H3"
        centered
      />
      <Typography.Text
        text={t('onboardingSepa.success.description', { price })}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
      />
      <View style={{ alignSelf: 'stretch' }}>
        <Buttons.Primary
          label={t('onboardingSepa.success.cta')}
          withoutSpacing
          loading={isLoading}
          onPress={() => {
            // Without a user in the payload there is nobody to let in, and the press does nothing.
            if (payload.user) enter();
          }}
        />
      </View>
    </View>
  );
}

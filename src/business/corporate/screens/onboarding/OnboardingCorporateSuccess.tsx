/*
 * Tells the user that the company is saved and continues the sign-in from there. The button hands
 * the payload of `useHandleSigninPayload` to `handleSignin`, with the choice of an offer as the
 * screen to follow.
 */
import { useHandleSignin } from '@/business/user/hooks/useHandleSignin';
import { useHandleSigninPayload } from '@/business/user/hooks/useHandleSigninPayload';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PicturePage } from '@/ui/pages/PicturePage';
import { WhitePage } from '@/ui/pages/WhitePage';
import { OnboardingSuccess } from '@/ui/pictures/OnboardingSuccess';

/** The company is known, and the way in goes on. */
export function OnboardingCorporateSuccess() {
  const { t } = useTranslation();
  const payload = useHandleSigninPayload();
  const handleSignin = useHandleSignin();
  // `screenPostSignIn` comes after the spread, so it wins over a value of that name in the
  // payload.
  const [leave, { isLoading }] = useAsync(() =>
    handleSignin({ ...payload, screenPostSignIn: 'KYC_SELECT_OFFER' }),
  );

  return (
    <WhitePage headerSize="minimal" outsideTabNavigation>
      <PicturePage
        picture={<OnboardingSuccess />}
        title={t('onboardingCorporate.success.headline')}
        text={t('onboardingCorporate.success.infos')}
      >
        <Buttons.Primary
          label={t('common.continue')}
          withoutSpacing
          noMargin
          loading={isLoading}
          onPress={() => {
            // A press without a user in the payload does nothing, and the button shows no loader.
            if (payload.user) leave();
          }}
        />
      </PicturePage>
    </WhitePage>
  );
}

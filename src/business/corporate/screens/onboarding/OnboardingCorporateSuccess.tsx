import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { PicturePage } from '@/business/corporate/components/PicturePage';
import { useHandleSignin } from '@/business/user/hooks/useHandleSignin';
import { useHandleSigninPayload } from '@/business/user/hooks/useHandleSigninPayload';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { WhitePage } from '@/ui/pages/WhitePage';
import { OnboardingSuccess } from '@/ui/pictures/OnboardingSuccess';

/** The company is known, and the way in goes on. */
export function OnboardingCorporateSuccess() {
  const { t } = useTranslation();
  const payload = useHandleSigninPayload();
  const handleSignin = useHandleSignin();
  const [isLeaving, setIsLeaving] = useState(false);
  // The next screen may lie above this one: whoever comes back from it needs the button again.
  useFocusEffect(useCallback(() => setIsLeaving(false), []));

  function leave() {
    if (!payload.user) return;
    setIsLeaving(true);
    handleSignin({ ...payload, screenPostSignIn: 'KYC_SELECT_OFFER' });
  }

  return (
    <WhitePage headerSize="minimal" outsideTabNavigation>
      <PicturePage
        isOutcome
        picture={<OnboardingSuccess />}
        title={t('onboardingCorporate.success.headline')}
        text={t('onboardingCorporate.success.infos')}
      >
        <Buttons.Primary
          label={t('common.continue')}
          withoutSpacing
          noMargin
          loading={isLeaving}
          onPress={leave}
        />
      </PicturePage>
    </WhitePage>
  );
}

/*
 * Tells a new user that the address is validated and offers one button to the sign-in.
 * SignUpValidationStepScreen draws it once the user in the store has a verified address, so it
 * reads no user itself. The button replaces the route instead of adding one, so going back from
 * the sign-in does not lead to the page that was replaced.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { EnumSignupEmailValidatedTestIds } from '@/business/user/signupTestIds';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Validated } from '@/ui/pictures/Validated';
import { SignUpPage } from './SignUpPage';

/** The sign-up is over: the new user signs in. */
export function EmailValidated() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  return (
    <SignUpPage
      picture={<Validated />}
      title={t('screens.signup.verifyEmail.validated.title')}
      titleTestID={EnumSignupEmailValidatedTestIds.title}
    >
      <Typography.Text
        text={t('screens.signup.verifyEmail.validated.desc')}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
      />
      <Buttons.Primary
        label={t('screens.signup.verifyEmail.validated.button')}
        withoutSpacing
        onPress={() => navigation.replace('SIGNIN_EMAIL')}
        testID={EnumSignupEmailValidatedTestIds.signInBtn}
      />
    </SignUpPage>
  );
}

/*
 * Tells a new user to open the link in the validation e-mail, and names the address if the store
 * knows it. While the screen is shown, `usePollUser` runs in the background; the two buttons are
 * only for the case that no e-mail arrives. One dispatches the sending of another, the other
 * starts the sign-up afresh with a different address.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { usePollUser } from '@/business/user/hooks/usePollUser';
import { selectSignupEmail } from '@/business/user/signupSlice';
import { EnumSignupConfirmEmailTestIds } from '@/business/user/signupTestIds';
import { sendValidationEmail } from '@/business/user/userActions';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { MailEdit } from '@/ui/icons/MailEdit';
import { Refresh } from '@/ui/icons/Refresh';
import { PhoneMailCard } from '@/ui/pictures/PhoneMailCard';
import { SignUpPage } from './SignUpPage';

/**
 * `as const` keeps the literal types, without which the strings would widen and no longer fit the
 * props of `Typography.Text`. Props written after the spread win, which is how one line below
 * becomes bold.
 */
const BODY = { family: 'MUKTA_REGULAR', weight: 'H5', centered: true } as const;

/** Waits until the user has opened the link in the e-mail, and helps when none arrives. */
export function EmailConfirmation() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation<Navigation>();
  // May be empty, in which case the sentence that names the address is left out and the rest of
  // the page stays as it is.
  const email = useSelector(selectSignupEmail);
  // Nothing on the page lets the user go on by hand once the link is opened, so without this call
  // they would be stuck here.
  usePollUser();

  // Both buttons stay usable throughout: the page keeps no loading state of its own, and sending
  // again merely dispatches an action that carries no address.
  return (
    <SignUpPage
      title={t('screens.signup.verifyEmail.confirm.title')}
      testID={EnumSignupConfirmEmailTestIds.scrollView}
    >
      <Typography.Text {...BODY} text={t('screens.signup.verifyEmail.confirm.desc')} />
      {email ? (
        <Typography.MixedText
          weight="H5"
          textFamily="MUKTA_REGULAR"
          style={{ textAlign: 'center' }}
          textArray={[
            { key: 'sent', text: `${t('screens.signup.verifyEmail.confirm.emailSent')} ` },
            { key: 'email', text: `${email} `, color: THEME.primary.default, textFamily: 'MUKTA_BOLD' },
          ]}
        />
      ) : null}
      <PhoneMailCard style={{ alignSelf: 'center' }} />
      <View
        style={{
          gap: scaleUsingWidth(8),
          padding: scaleUsingWidth(16),
          borderWidth: 1,
          borderColor: THEME.info[200],
          borderRadius: scaleUsingWidth(8),
        }}
      >
        <Typography.Text
          {...BODY}
          family="MUKTA_BOLD"
          text={t('screens.signup.verifyEmail.confirm.verifyMailBox.part1')}
        />
        <Typography.Text {...BODY} text={t('screens.signup.verifyEmail.confirm.verifyMailBox.part2')} />
        <Buttons.Ternary
          label={t('screens.signup.verifyEmail.confirm.actions.resend')}
          icon={Refresh}
          iconSize={24}
          withoutSpacing
          onPress={() => dispatch(sendValidationEmail())}
          testID={EnumSignupConfirmEmailTestIds.resendEmailBtn}
        />
        <Typography.Text {...BODY} text={t('screens.signup.verifyEmail.confirm.wrongEmail')} />
        <Buttons.Ternary
          label={t('screens.signup.verifyEmail.confirm.actions.reset')}
          icon={MailEdit}
          iconSize={24}
          withoutSpacing
          // A new sign-up in the place of this one: the page of this stack belongs to the account that exists.
          onPress={() => navigation.replace('APP_SIGNUP')}
          testID={EnumSignupConfirmEmailTestIds.editEmailBtn}
        />
      </View>
    </SignUpPage>
  );
}

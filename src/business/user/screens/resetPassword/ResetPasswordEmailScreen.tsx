/*
 * Takes the address for a password reset, or shows it locked to a user who is signed in. The field
 * starts with what the sign-in form in the store holds, and a valid submit writes it back there
 * and moves on to the confirmation screen. That screen reads the address from the same place and
 * sends the e-mail, so nothing is sent from here.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { emailSchema } from '@/business/user/emailSchema';
import { fillSignInForm } from '@/business/user/formsSlice';
import { selectAuthenticatedUser, selectSignInForm } from '@/business/user/userSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { FormTextField } from '@/ui/forms/FormTextField';
import { object } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Email } from '@/ui/icons/Email';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';

const SCHEMA = object({ email: emailSchema });

/** Asks where to send the link for a new password. */
export function ResetPasswordEmailScreen({ navigation }: ScreenProps<'MODAL_RESET_PASSWORD_EMAIL'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const user = useSelector(selectAuthenticatedUser);
  const { email } = useSelector(selectSignInForm);
  const { control, form, submit } = useSavingForm({
    mode: 'all',
    schema: SCHEMA,
    defaultValues: { email },
    // The address has to be in the store before the next screen opens, because that one sends its
    // e-mail as soon as it gains focus. `replace` takes this screen off the stack, so going back
    // from the confirmation doesn't return to it.
    save(values) {
      dispatch(fillSignInForm(values));
      navigation.replace('MODAL_RESET_PASSWORD_CONFIRM');
    },
  });
  const { setFocus } = form;

  // A signed-in user changes the password of their own address.
  const isLocked = Boolean(user?.email);
  // Returns the listener's unsubscribe function, so a change of the dependencies or an unmount
  // leaves no second listener behind. A locked field gets no focus, as nothing can be typed there.
  useEffect(() => {
    if (isLocked) return;
    // Any earlier, a browser would scroll the card into view while it slides in.
    return navigation.addListener('transitionEnd', ({ data }) => {
      // The event also comes at the end of the closing transition, when focus would call up the
      // keyboard for a screen that is going away.
      if (!data.closing) setFocus('email');
    });
  }, [isLocked, navigation, setFocus]);

  return (
    <Modal backIcon={ArrowLeft}>
      <ModalHeader>
        <Typography.Text
          text={t(user ? 'screens.changePassword.email.title' : 'screens.resetPassword.email.title')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
        />
      </ModalHeader>
      <View style={{ padding: scaleUsingWidth(16) }}>
        <FormTextField
          control={control}
          name="email"
          label={t('screens.signin.myEmail')}
          icon={{ component: Email, size: 21 }}
          editable={!isLocked}
          autoCapitalize="none"
          keyboardType="email-address"
          returnKeyType="done"
          onSubmitEditing={submit}
        />
        {/* Right below the field, where the keyboard doesn't cover them. */}
        <Buttons.Ternary
          label={t('screens.resetPassword.email.helpLink')}
          onPress={() => navigation.navigate('MODAL_CONTACT_SUPPORT')}
        />
        <Buttons.Primary
          label={t('common.next')}
          withoutSpacing
          disabled={Boolean(form.formState.errors.email)}
          onPress={submit}
        />
      </View>
    </Modal>
  );
}

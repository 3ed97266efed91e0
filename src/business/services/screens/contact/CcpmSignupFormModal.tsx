/*
 * Asks for four contact details and two yes-or-no answers, and dispatches them as one
 * `ccpmContact` action. The contact details start from what is known about the signed-in user,
 * while the two questions start unanswered. `useSavingForm` ties the schema, the starting values
 * and the saving together, and its `control` connects every field to that one form. The modal only
 * dispatches; the request and its messages belong to `sagaPostCcpmContact`.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { type CcpmContactPayload, ccpmContact } from '@/business/services/ccpmActions';
import { emailSchema } from '@/business/user/emailSchema';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { t, useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FormTextField } from '@/ui/forms/FormTextField';
import { boolean, object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { HelpTips } from '@/ui/tooltip/HelpTips';
import { YesOrNo } from './YesOrNo';

const GROUP = 'screens.services.accounting.signupFormModal';

/**
 * Built once, when the module loads, with the imported `t` and not the one from the hook. The
 * phone message therefore keeps the language of that moment, and the texts have to be ready before
 * this module is required.
 */
const SCHEMA = object({
  firstname: string().required(),
  lastname: string().required(),
  email: emailSchema,
  phoneNumber: string().required(t('errors.front.phone_invalid')),
  isMicro: boolean().required(),
  accountant: boolean().required(),
});
/**
 * Sets the order of the fields on the page. Each name is both the key in the form and the end of
 * the label's key: `email` is labelled by `form.email` of the group. `as const` keeps the exact
 * names, which `control` needs for its types.
 */
const TEXT_FIELDS = ['firstname', 'lastname', 'email', 'phoneNumber'] as const;

/** The answers are missing at first. */
type Values = Omit<CcpmContactPayload, 'isMicro' | 'accountant'> & {
  /**
   * Optional, so that a question nobody has answered can be told from one answered with no.
   */
  isMicro?: boolean;
  accountant?: boolean;
};

/** Has the accounting partner call the customer back. */
export function CcpmSignupFormModal({ navigation }: ScreenProps<'CCPM_SIGNUP_FORM_MODAL'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const user = useSelector(selectAuthenticatedUser);
  // Each text falls back to an empty string, so the fields hold text even when there is no user or
  // a detail is missing. The two answers are left out and so begin as `undefined`.
  const defaultValues: Values = {
    firstname: user?.firstName ?? '',
    lastname: user?.lastName ?? '',
    email: user?.email ?? '',
    phoneNumber: user?.phoneNumber ?? '',
  };
  const { form, control, submit, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues,
    save(values) {
      // The cast bridges the two types: in `Values` both answers may be missing, in the payload
      // they may not. It rests on the schema requiring both, so making one optional there would
      // let `undefined` into the request unnoticed by the compiler.
      dispatch(ccpmContact(values as CcpmContactPayload));
      // Closes at once, without waiting for the request, so a failure doesn't bring the form back
      // with what was typed.
      navigation.goBack();
    },
  });

  // Read at every drawing, or the form library wouldn't keep it up to date.
  const { isDirty } = form.formState;

  // The button at the end needs both conditions: `canSubmit` from the form, and `isDirty`, which
  // is false as long as the values equal the starting ones. Details filled in from the user
  // therefore don't enable it by themselves.
  return (
    <Modal backIcon={Cross}>
      <ModalHeader />
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={{
          gap: scaleUsingHeight(8),
          padding: scaleUsingWidth(20),
          paddingTop: 0,
        }}
      >
        <Typography.Text
          text={t(`${GROUP}.title`)}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H3"
          centered
        />
        <Typography.MixedText
          weight="H4"
          textFamily="MUKTA_REGULAR"
          style={{ textAlign: 'center' }}
          textArray={[
            { key: 'text1', text: t(`${GROUP}.text1`) },
            { key: 'text2', text: t(`${GROUP}.text2`), textFamily: 'MUKTA_BOLD' },
            { key: 'text3', text: t(`${GROUP}.text3`) },
          ]}
        />
        <Typography.Text
          text={t(`${GROUP}.conditions`)}
          family="MUKTA_REGULAR"
          weight="H5"
          color={THEME.info[500]}
          centered
        />
        {TEXT_FIELDS.map((name) => (
          <FormTextField
            key={name}
            control={control}
            name={name}
            label={t(`${GROUP}.form.${name}`)}
            isErrorShownWhenEmpty={false}
            keyboardType={name === 'email' ? 'email-address' : 'default'}
            autoCapitalize="none"
            returnKeyType="next"
            submitBehavior="submit"
          />
        ))}
        <YesOrNo
          control={control}
          name="isMicro"
          label={t(`${GROUP}.form.isMicro`)}
          help={<HelpTips text={t(`${GROUP}.legalMicro`)} position="top-left" xOffset={-180} />}
        />
        <YesOrNo control={control} name="accountant" label={t(`${GROUP}.form.accountant`)} />
        <View style={{ marginTop: scaleUsingHeight(8) }}>
          <Buttons.Primary
            label={t(`${GROUP}.button`)}
            withoutSpacing
            disabled={!canSubmit || !isDirty}
            onPress={submit}
          />
        </View>
      </KeyboardAwareScrollViewWrapper>
    </Modal>
  );
}

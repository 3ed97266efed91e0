/*
 * Takes the code for the challenge that the route brings, and has it checked by
 * `useValidateVerificationCode`. A complete entry or the keyboard's done key leads to `submit`,
 * which starts the check after a short delay. The state of that check then decides what
 * `renderCode` shows: the input, a loader or the confirmation. Another code or another number is
 * asked for by going back a step.
 */
import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { useValidateVerificationCode } from '@/business/user/hooks/useValidateVerificationCode';
import { EnumSignupPhoneNumberVerification } from '@/business/user/signupTestIds';
import type { MfaChallenge } from '@/business/user/userTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { formatPhoneNumber } from '@/core/format/formatPhoneNumber';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { CodeInput, userVisibilityDelay } from '@/ui/forms/CodeInput';
import { Pen } from '@/ui/icons/Pen';
import { SendMail } from '@/ui/icons/SendMail';
import { SupportChat } from '@/ui/icons/SupportChat';
import { PageHeading } from '@/ui/pages/PageHeading';
import { Validated } from '@/ui/pictures/Validated';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/**
 * Sets both the number of boxes and the length at which the check starts. If the two differed,
 * typing the last digit might not send anything.
 */
const CODE_LENGTH = 6;
const TEXT = { family: 'MUKTA_REGULAR', weight: 'H4', centered: true } as const;
const BUTTON = { iconSize: 24, withoutSpacing: true } as const;

/** Asks for the code that was sent, and checks it as soon as it is complete. */
export function CodeVerificationScreen({ onFocus, route }: StepPageProps<Required<MfaChallenge>>) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  // The step needs its params: the number is shown on the page, and the whole challenge goes along
  // with the code. Without them the screen can't be drawn.
  const challenge = route.params!;
  const [check, checking] = useValidateVerificationCode();
  const { data: success, error, isLoading } = checking;
  // Away from here nobody would be led on by a right code, and the next one would be asked for.
  useNoWayBack(checking);
  // Kept in a ref so that a later render still finds the timer to clear, and setting it draws
  // nothing.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Has to stay above the early return, like the other hooks, as React needs the same hooks in the
  // same order at each render.
  useFocusEffect(onFocus);
  // Drawn anew at each return, the boxes are empty.
  if (!useIsFocused()) return null;

  function submit(code: string) {
    // One code, one check: sent a second time, the right one would come back as refused.
    clearTimeout(timer.current);
    // The delay keeps the full code on the screen before the loader replaces it. If the last digit
    // and the done key both call within that time, only the later call is sent. `code` stands
    // last, so it wins over a field of the same name in the challenge.
    timer.current = setTimeout(() => check({ ...challenge, code }), userVisibilityDelay);
  }

  function renderCode() {
    // Comes first, so that a right code keeps its confirmation whatever the other flags say.
    if (success) {
      return (
        <>
          <Validated style={{ alignSelf: 'center' }} />
          <Typography.Text {...TEXT} text={t('phoneVerification.codeVerification.verifiedCode')} />
        </>
      );
    }
    if (isLoading) {
      return (
        <>
          <Typography.Text {...TEXT} text={t('phoneVerification.codeVerification.verifyingCode')} />
          <View style={{ alignSelf: 'center' }}>
            <PageLoader />
          </View>
        </>
      );
    }
    // Also reached after a refused code. The loader has taken the input's place in the meantime,
    // so it is mounted afresh, now with `hasError` set.
    return (
      <CodeInput
        length={CODE_LENGTH}
        onChange={(code) => {
          // Called at each change: five digits do nothing, the sixth starts the check.
          if (code.length === CODE_LENGTH) submit(code);
        }}
        onSubmitEditing={({ nativeEvent }) => submit(nativeEvent.text)}
        returnKeyType="done"
        hasError={Boolean(error)}
        testID={EnumSignupPhoneNumberVerification.fieldCodeBtn}
      />
    );
  }

  // Resending and changing the number both lead back to the previous step, and both are disabled
  // during a check, which would otherwise lose its screen. Support stays within reach throughout.
  return (
    <KeyboardAwareScrollViewWrapper
      testID={EnumSignupPhoneNumberVerification.keyboardAwareWrapper}
      contentContainerStyle={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(16) }}
    >
      <PageHeading
        text={t('phoneVerification.codeVerification.headline')}
        testID={EnumSignupPhoneNumberVerification.title}
      />
      <View style={{ minHeight: scaleUsingHeight(180), justifyContent: 'center' }}>{renderCode()}</View>
      <Typography.MixedText
        weight={TEXT.weight}
        textFamily={TEXT.family}
        style={{ textAlign: 'center' }}
        textArray={[
          { key: 'question', text: `${t('phoneVerification.codeVerification.notReceived')}\n` },
          { key: 'number', text: formatPhoneNumber(challenge.phoneNumber), textFamily: 'MUKTA_BOLD' },
          { key: 'mark', text: ' ?' },
        ]}
      />
      <Buttons.Ternary
        {...BUTTON}
        label={t('phoneVerification.codeVerification.options.resendCode')}
        icon={SendMail}
        disabled={isLoading}
        onPress={navigation.goBack}
        testID={EnumSignupPhoneNumberVerification.resendCodeBtn}
      />
      <Buttons.Ternary
        {...BUTTON}
        label={t('phoneVerification.codeVerification.options.updatePhone')}
        icon={Pen}
        disabled={isLoading}
        onPress={navigation.goBack}
        testID={EnumSignupPhoneNumberVerification.modifyPhoneNumberBtn}
      />
      <Typography.Text {...TEXT} text={t('phoneVerification.codeVerification.contactSupport')} />
      <Buttons.Ternary
        {...BUTTON}
        label={t('common.contactSupport')}
        icon={SupportChat}
        onPress={() => navigation.navigate('MODAL_CONTACT_SUPPORT')}
        testID={EnumSignupPhoneNumberVerification.contactSupportBtn}
      />
    </KeyboardAwareScrollViewWrapper>
  );
}

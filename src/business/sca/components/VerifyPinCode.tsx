import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { MessageDetails } from '@/business/sca/components/MessageDetails';
import { ScaStep } from '@/business/sca/components/ScaStep';
import { callApproveMessage, callRejectMessage } from '@/business/sca/scaActions';
import { getBiometricOtp } from '@/business/sca/scaSdkBridge';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { getScaBiometricsBoolean } from '@/business/user/identity/biometricsFlags';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { Typography } from '@/design-system/components/typography/Typography';
import { CodeInput, type CodeInputHandle } from '@/ui/forms/CodeInput';
import { Fingerprint } from '@/ui/icons/Fingerprint';
import { SecretCode } from '@/ui/pictures/SecretCode';

const PIN_LENGTH = 6;
/** Milliseconds in which the user sees the screen before the phone asks for a finger by itself. */
const PROMPT_DELAY = 500;

type Proof = { pin: string } | { otp: string };

type VerifyPinCodeProps = {
  modirumMessage: ScaMessage;
  /** False refuses the request. */
  approve?: boolean;
  /** The user hasn't read what is asked: it stands here, and no finger is asked for before they want it. */
  isUnseen?: boolean;
  /** Runs before the first answer is sent, and before each other one. */
  onAnswer?: () => void;
  onSuccess: () => void;
  /** The request has expired. */
  onExpire: () => void;
  /** Any other failure of a finger, and those of a PIN that aren't said here. Without it the user may try again. */
  onError?: () => void;
};

const textOf = (error: unknown) => String(error).toLowerCase();

/** Has the user confirm a decision with the secret code, or with a finger or a face. */
export function VerifyPinCode({
  modirumMessage: message,
  approve = true,
  isUnseen = false,
  onAnswer,
  onSuccess,
  onExpire,
  onError,
}: VerifyPinCodeProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const replaceModal = useReplaceModal();
  const isFocused = useIsFocused();
  const isInFront = useRef(isFocused);
  const codeRef = useRef<CodeInputHandle>(null);
  const [pinCode, setPinCode] = useState('');
  const [hasBiometrics, setHasBiometrics] = useState(false);
  /** Completes the key of the text that says what became of the last answer. */
  const [failure, setFailure] = useState<'error' | 'unclear'>();
  /** The answer has counted, or can't: the spinner stays until the screen has gone. */
  const [isOver, setIsOver] = useState(false);
  const isByPin = useRef(false);
  const isPrompting = useRef(false);
  const hasPrompted = useRef(false);

  function send(proof: Proof) {
    isByPin.current = 'pin' in proof;
    onAnswer?.();
    return (approve ? callApproveMessage : callRejectMessage)({ message, ...proof });
  }

  function handleFailure(error: unknown) {
    const text = textOf(error);
    const fails = (fragment: string) => (isByPin.current || !onError) && text.includes(fragment);
    setIsOver(true);
    // A phone that isn't enrolled any more looks the same to the user: no code is right.
    if (fails('verification failed') || fails('device not enrolled')) askAgain('error');
    else if (fails('account locked due to too many failed attempts.')) replaceModal('MODAL_SCA_BLOCKED');
    else if (text.includes('timeframe exceeded')) onExpire();
    else if (onError) onError();
    else askAgain('unclear');
  }

  function askAgain(reason: typeof failure) {
    setIsOver(false);
    setFailure(reason);
    // After a fast reply the boxes are still there, but the button has taken the keyboard away.
    codeRef.current?.setFocus();
  }

  const [answer, answering] = useAsync(send, {
    onSuccess() {
      setIsOver(true);
      onSuccess();
    },
    onError: handleFailure,
  });
  useNoWayBack(answering);

  function submitPin() {
    if (pinCode.length !== PIN_LENGTH) return;
    answer({ pin: pinCode });
    codeRef.current?.clear();
    setPinCode('');
  }

  async function prove() {
    if (isPrompting.current || answering.isRunning() || isOver) return;
    isPrompting.current = true;
    try {
      const otp = await getBiometricOtp(t('sca.biometryReasons.connection'));
      // A face answers at once: whoever has left the step meanwhile has decided otherwise.
      if (isInFront.current) answer({ otp });
    } catch (error) {
      const isDeclined = /pin|cancel/.test(textOf(error));
      if (!isDeclined && isInFront.current) replaceModal('MODAL_TECHNICAL_ERROR');
    } finally {
      isPrompting.current = false;
    }
  }

  const proveByItself = useEffectEvent(() => {
    if (!hasPrompted.current) prove();
    hasPrompted.current = true;
  });
  const mayPrompt = hasBiometrics && !isUnseen;
  useEffect(() => {
    getScaBiometricsBoolean().then(setHasBiometrics, () => {});
  }, []);
  useEffect(() => {
    isInFront.current = isFocused;
    const timer = mayPrompt && isFocused ? setTimeout(proveByItself, PROMPT_DELAY) : undefined;
    return () => {
      isInFront.current = false;
      clearTimeout(timer);
    };
  }, [mayPrompt, isFocused]);

  return (
    <ScaStep
      picture={<SecretCode />}
      title={t(approve ? 'sca.verifyPinCode.approveTitle' : 'sca.verifyPinCode.rejectTitle')}
      titleColor={THEME.info[500]}
      text={t(`sca.verifyPinCode.${failure ?? 'desc'}`)}
      hasError={failure !== undefined}
    >
      {isUnseen && <MessageDetails message={message} />}
      <ConditionalDisplay display={!answering.isLoading && !isOver}>
        <View style={{ alignItems: 'center', gap: scaleUsingHeight(12) }}>
          <View style={{ alignSelf: 'stretch' }}>
            <CodeInput
              ref={codeRef}
              testID="scaPinCode"
              length={PIN_LENGTH}
              secureTextEntry
              returnKeyType="done"
              onChange={(code) => {
                setPinCode(code);
                setFailure(undefined);
              }}
              onSubmitEditing={submitPin}
            />
          </View>
          {hasBiometrics && (
            <Buttons.Icon
              icon={<Fingerprint size={32} color={THEME.primary.default} />}
              label={t('sca.scaBiometrics.title')}
              onPress={prove}
              style={{ padding: scaleUsingWidth(8) }}
            />
          )}
          <Typography.Text
            text={t('sca.verifyPinCode.codeForgotten')}
            family="MUKTA_BOLD"
            weight="H4"
            centered
            style={{ marginTop: scaleUsingHeight(8) }}
          />
          <Buttons.Ternary
            label={t('sca.verifyPinCode.contactUs')}
            withoutSpacing
            onPress={() => navigate('MODAL_CONTACT_SUPPORT')}
          />
          <Buttons.Primary
            label={t('common.validate')}
            withoutSpacing
            disabled={pinCode.length !== PIN_LENGTH}
            onPress={submitPin}
            style={{ alignSelf: 'stretch' }}
          />
        </View>
      </ConditionalDisplay>
    </ScaStep>
  );
}

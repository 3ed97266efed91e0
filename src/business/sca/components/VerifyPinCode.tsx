import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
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
  /** Runs before the first answer is sent, and before each other one. */
  onAnswer?: (message: ScaMessage) => void;
  onSuccess: () => void;
  onError: (error: unknown) => void;
  /** Told in place of `onError` that a request answered with a PIN has expired. */
  onExpire?: () => void;
};

const textOf = (error: unknown) => String(error).toLowerCase();

/** Has the user confirm a decision with the secret code, or with a finger or a face. */
export function VerifyPinCode({
  modirumMessage: message,
  approve = true,
  onAnswer,
  onSuccess,
  onError,
  onExpire,
}: VerifyPinCodeProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const replaceModal = useReplaceModal();
  const isFocused = useIsFocused();
  const isInFront = useRef(isFocused);
  const codeRef = useRef<CodeInputHandle>(null);
  const [pinCode, setPinCode] = useState('');
  const [hasBiometrics, setHasBiometrics] = useState(false);
  const [isWrong, setIsWrong] = useState(false);
  /** The answer has counted, or can't: the spinner stays until the screen has gone. */
  const [isOver, setIsOver] = useState(false);
  const isByPin = useRef(false);
  const isPrompting = useRef(false);
  const hasPrompted = useRef(false);

  function send(proof: Proof) {
    isByPin.current = 'pin' in proof;
    onAnswer?.(message);
    return (approve ? callApproveMessage : callRejectMessage)({ message, ...proof });
  }

  function handleFailure(error: unknown) {
    const text = textOf(error);
    const fails = (fragment: string) => isByPin.current && text.includes(fragment);
    // A phone that isn't enrolled any more looks the same to the user: no code is right.
    if (fails('verification failed') || fails('device not enrolled')) {
      setIsWrong(true);
      // After a fast reply the boxes are still there, but the button has taken the keyboard away.
      codeRef.current?.setFocus();
      return;
    }
    setIsOver(true);
    if (fails('account locked due to too many failed attempts.')) replaceModal('MODAL_SCA_BLOCKED');
    else if (onExpire && fails('timeframe exceeded')) onExpire();
    else onError(error);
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
  useEffect(() => {
    getScaBiometricsBoolean().then(setHasBiometrics, () => {});
  }, []);
  useEffect(() => {
    isInFront.current = isFocused;
    const timer = hasBiometrics && isFocused ? setTimeout(proveByItself, PROMPT_DELAY) : undefined;
    return () => {
      isInFront.current = false;
      clearTimeout(timer);
    };
  }, [hasBiometrics, isFocused]);

  return (
    <ScaStep
      picture={<SecretCode />}
      title={t(approve ? 'sca.verifyPinCode.approveTitle' : 'sca.verifyPinCode.rejectTitle')}
      text={t(isWrong ? 'sca.verifyPinCode.error' : 'sca.verifyPinCode.desc')}
      hasError={isWrong}
    >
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
                setIsWrong(false);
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

/*
 * Checks by SMS that the user can read the messages of the number on their account. useSmsCheck
 * holds the whole state of the check, and this step only draws it: waiting for a code, refused, or
 * being checked. An accepted code moves on to the next step by itself, without a button.
 */
import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ScaStep } from '@/business/sca/components/ScaStep';
import { useSmsCheck } from '@/business/user/hooks/useSmsCheck';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { formatPhoneNumber } from '@/core/format/formatPhoneNumber';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { CodeInput } from '@/ui/forms/CodeInput';
import { SmsCode } from '@/ui/pictures/SmsCode';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/** Whoever holds the phone only because they found it doesn't get past this step. */
export function VerifyPhoneNumber({ onFocus, goToNextPage }: StepPageProps) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  // Falls back to a string when there is no user or no number, so the formatter doesn't get
  // undefined.
  const phoneNumber = useSelector(selectAuthenticatedUser)?.phoneNumber ?? '';
  // Nothing leads back to a code that has been used.
  const sms = useSmsCheck({ onAccepted: () => goToNextPage({}, true) });
  // Covers the moment between acceptance and the next page as well. Without isAccepted, the offer
  // to send another SMS would flash up again once the check is over.
  const isWaiting = sms.isChecking || sms.isAccepted;

  // A refusal changes picture, title and text together, and the error takes the place of the phone
  // number. The offer of a new SMS stays, so the user can ask for another code.
  return (
    <ScaStep
      picture={<SmsCode outcome={sms.isRefused ? 'error' : undefined} />}
      title={t(
        sms.isRefused ? 'sca.smsVerification.verificationCodeError' : 'sca.smsVerification.verificationCode',
      )}
      text={
        sms.isRefused
          ? t('sca.smsVerification.error')
          : `${t('sca.smsVerification.typeVerificationCode')} ${formatPhoneNumber(phoneNumber)}`
      }
      hasError={sms.isRefused}
    >
      <View style={{ alignSelf: 'stretch' }}>
        <CodeInput {...sms.codeInput} testID="smsCode" />
      </View>
      {!isWaiting && (
        <View style={{ alignItems: 'center' }}>
          <Typography.Text
            text={t('sca.smsVerification.notReceived')}
            family="MUKTA_REGULAR"
            weight="H4"
            centered
          />
          <Buttons.Ternary
            label={t('sca.smsVerification.button')}
            withoutSpacing
            loading={sms.isSending}
            onPress={() => sms.sendSms()}
          />
        </View>
      )}
    </ScaStep>
  );
}

/*
 * Asks for an SMS code and, once it is accepted, creates the beneficiary from the receiver in the
 * store. The same screen shows the whole course: waiting for the code, a refused code, the
 * creation under way and the success. Its state comes from two hooks, the SMS check and the
 * creation, and the first starts the second through `onAccepted`.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { createBeneficiary } from '@/business/bank/beneficiaries/beneficiariesActions';
import type {
  AwaitingApproval,
  Beneficiary,
  NewBeneficiary,
} from '@/business/bank/beneficiaries/beneficiariesTypes';
import { useLeadBackToBeneficiaries } from '@/business/bank/beneficiaries/hooks/useLeadBackToBeneficiaries';
import { selectReceiver } from '@/business/bank/transfers/transfersSelectors';
import { useSmsCheck } from '@/business/user/hooks/useSmsCheck';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatPhoneNumber } from '@/core/format/formatPhoneNumber';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { CodeInput } from '@/ui/forms/CodeInput';
import { PageHeading } from '@/ui/pages/PageHeading';
import { MessageValidation } from '@/ui/pictures/MessageValidation';
import { SmsCode } from '@/ui/pictures/SmsCode';

/**
 * The two members are told apart by their keys: `iban` marks a created beneficiary, `scaAction`
 * one that awaits approval.
 */
type Reply = Beneficiary | AwaitingApproval;

/** Saves the beneficiary that was typed. */
function useCreation() {
  const replaceModal = useReplaceModal();
  const receiver = useSelector(selectReceiver);
  const fail = () => replaceModal('MODAL_TECHNICAL_ERROR');
  return useAsync(
    () => {
      // Needs a receiver in the store by the time the code is accepted: the cast checks nothing,
      // and destructuring `null` would throw. The three fields are picked one by one, so others
      // the receiver may hold, such as `actionId`, aren't sent.
      const { iban, bic, nameAccount } = receiver as NewBeneficiary;
      return createBeneficiary({ iban, bic, nameAccount });
    },
    {
      // An approval was asked for that this phone can't give: nothing has been created.
      onSuccess: (reply: Reply) => 'scaAction' in reply && fail(),
      onError: fail,
    },
  );
}

/** Has an SMS code prove who adds the beneficiary, and creates it. */
export function ValidateBeneficiaryScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const phoneNumber = useSelector(selectAuthenticatedUser)?.phoneNumber ?? '';
  // May be undefined or empty; the success text then uses a general wording, as `||` replaces
  // both.
  const nameAccount = useSelector(selectReceiver)?.nameAccount;
  const [create, { data: reply }] = useCreation();
  const sms = useSmsCheck({ onAccepted: create });
  // The `null` test must come first, because `in` throws on `null`, which `reply` is until an
  // answer has come. A reply that awaits approval has no `iban` and doesn't count as created.
  const isCreated = reply !== null && 'iban' in reply;
  // An accepted code still counts as busy, since the creation starts only then. `isCreated` ends
  // that state although `sms.isAccepted` may stay true.
  const isBusy = !isCreated && (sms.isChecking || sms.isAccepted);
  // Its late reply would make it the receiver, in place of one that was picked meanwhile.
  useNoWayBack({ isLoading: isBusy, isRunning: () => true });
  // False until the creation has succeeded, so the way back changes together with the success
  // text.
  useLeadBackToBeneficiaries(isCreated);

  // The order of the cases matters: a created beneficiary is shown as such whatever the SMS check
  // says, then comes a refusal, and what remains is waiting, checking or creating.
  function describe(): { picture: ReactElement; title: string; text?: string } {
    if (isCreated) {
      return {
        picture: <MessageValidation />,
        title: t('screens.transfer.validateBeneficiary.createdBeneficiary'),
      };
    }
    if (sms.isRefused) {
      return {
        picture: <SmsCode outcome="error" />,
        title: t('screens.transfer.validateBeneficiary.verificationCodeError'),
        text: t('screens.transfer.validateBeneficiary.error'),
      };
    }
    // A code accepted at the first try shows the validation picture at once. After a refusal
    // `wasRefused` keeps the SMS picture until the beneficiary is created. The request to type the
    // code, with the phone number, disappears as soon as a code is accepted.
    return {
      picture: sms.isAccepted && !sms.wasRefused ? <MessageValidation /> : <SmsCode />,
      title: t('screens.transfer.validateBeneficiary.verificationCode'),
      text: sms.isAccepted
        ? undefined
        : `${t('screens.transfer.validateBeneficiary.typeVerificationCode')} ${formatPhoneNumber(phoneNumber)}`,
    };
  }
  const { picture, title, text } = describe();

  // After the success the code field gives way to the name, and a button appears that resets the
  // funnel to the amount as its sole route, which leaves no step of the creation to return to.
  return (
    <View style={{ flex: 1 }}>
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={{ gap: scaleUsingHeight(12), padding: scaleUsingWidth(16) }}
      >
        <View style={{ alignItems: 'center' }}>{picture}</View>
        <PageHeading text={title} />
        {text && (
          <Typography.Text
            text={text}
            family="MUKTA_REGULAR"
            weight="H4"
            color={sms.isRefused ? THEME.danger.default : undefined}
            centered
          />
        )}
        {isCreated ? (
          <Typography.MixedText
            weight="H4"
            textFamily="MUKTA_REGULAR"
            style={{ textAlign: 'center' }}
            textArray={[
              {
                key: 'name',
                text: nameAccount || t('screens.transfer.validateBeneficiary.geniricAccount'),
                textFamily: 'MUKTA_BOLD',
              },
              { key: 'added', text: t('screens.transfer.validateBeneficiary.beneficiaryAdded') },
            ]}
          />
        ) : (
          <CodeInput {...sms.codeInput} />
        )}
      </KeyboardAwareScrollViewWrapper>
      {isCreated && (
        <View style={{ padding: scaleUsingWidth(16) }}>
          <Buttons.Primary
            label={t('common.next')}
            withoutSpacing
            noMargin
            onPress={() => navigation.reset({ index: 0, routes: [{ name: 'CREATE_TRANSFER_AMOUNT' }] })}
          />
        </View>
      )}
    </View>
  );
}

/*
 * Lets the user see the current card's PIN after typing a code received by SMS. The modal takes
 * the card from the store and goes back when there is none. With a card, PinForSms starts in its
 * code form; an accepted code is followed by a token with which the PIN is fetched, and a spinner
 * fills the gap until Pin can show the result. A failed fetch swaps the whole modal for the
 * technical error modal.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { fetchCardPinCode } from '@/business/bank/cards/cardsActions';
import { selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { useSmsCheck } from '@/business/user/hooks/useSmsCheck';
import { startSmsMfa } from '@/business/user/userActions';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatPhoneNumber } from '@/core/format/formatPhoneNumber';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { CodeInput } from '@/ui/forms/CodeInput';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { PageHeading } from '@/ui/pages/PageHeading';
import { MessageValidation } from '@/ui/pictures/MessageValidation';
import { SecretCode } from '@/ui/pictures/SecretCode';
import { SmsCode } from '@/ui/pictures/SmsCode';

const PICTURE_WIDTH = 110;
const CENTERED = { alignSelf: 'center' } as const;

/**
 * The PIN is handled as text from the fetch to the display, so that leading zeros survive: "0427"
 * as a number would be shown as 427. The button just goes back, which also unmounts the state that
 * holds the PIN.
 */
function Pin({ pin }: { pin: string }) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  return (
    <>
      <SecretCode size={70} style={CENTERED} />
      <View
        style={{
          alignItems: 'center',
          padding: scaleUsingWidth(20),
          borderRadius: 16,
          backgroundColor: THEME.info[90],
        }}
      >
        <Typography.Text
          text={t('screens.cardPinCode.yourPinCodeIs')}
          family="MUKTA_REGULAR"
          weight="H4"
          centered
        />
        <Typography.Text
          text={pin}
          family="MONTSERRAT_BOLD"
          weight="H1"
          // The last digit has the same space behind it.
          style={{ letterSpacing: scaleUsingWidth(16), marginRight: scaleUsingWidth(-16) }}
        />
      </View>
      <Buttons.Primary
        label={t('screens.kyc.card.showCode.button.confirm')}
        withoutSpacing
        noMargin
        style={{ marginTop: 'auto' }}
        onPress={goBack}
      />
    </>
  );
}

/** Gives the PIN for a code sent by SMS. Neither leaves this component's state. */
function PinForSms({ card }: { card: Card }) {
  const { t } = useTranslation();
  const phoneNumber = useSelector(selectAuthenticatedUser)?.phoneNumber ?? '';
  const replaceModal = useReplaceModal();
  // The one argument is the token that the SMS check passes to onAccepted. The account and the
  // card come from the same card object, so the request can't pair one card with the account of
  // another.
  const [fetchPin, { data: pin }] = useAsync<[string], string>(
    (mfaToken) => fetchCardPinCode({ accountId: card.accountId, cardId: card.id, mfaToken }),
    { onError: () => replaceModal('MODAL_TECHNICAL_ERROR') },
  );
  const sms = useSmsCheck({
    send: () => startSmsMfa({ phoneNumber }),
    mayRetype: true,
    onAccepted: fetchPin,
  });

  // This test has to come before the one for acceptance. In the other order the spinner would hide
  // the PIN for as long as isAccepted stays true.
  if (pin) return <Pin pin={pin} />;
  if (sms.isAccepted) {
    return (
      <>
        <MessageValidation size={PICTURE_WIDTH} style={CENTERED} />
        <PageHeading text={t('screens.cardPinCode.confirmed')} />
        <ActivityIndicator size="large" color={THEME.primary.default} />
      </>
    );
  }
  // The picture follows wasRefused while the text and its colour follow isRefused, two separate
  // flags of the check. The text is left out during a check, so neither the invitation nor the
  // error stands there while the answer is open.
  return (
    <>
      <SmsCode size={PICTURE_WIDTH} outcome={sms.wasRefused ? 'error' : undefined} style={CENTERED} />
      <PageHeading text={t('screens.cardPinCode.title.default')} />
      {!sms.isChecking && (
        <Typography.Text
          text={
            sms.isRefused
              ? t('screens.cardPinCode.error')
              : t('screens.cardPinCode.subtitle', { phoneNumber: formatPhoneNumber(phoneNumber) })
          }
          family="MUKTA_REGULAR"
          weight="H4"
          color={sms.isRefused ? THEME.danger.default : THEME.info[500]}
          centered
        />
      )}
      <CodeInput {...sms.codeInput} />
    </>
  );
}

export function CardPinCode({ navigation }: ScreenProps<'MODAL_CARD_PIN_CODE'>) {
  const card = useSelector(selectCurrentCard);
  const isMissing = !card;
  // Going back changes the navigator's state, which mustn't happen during a render, hence the
  // effect. It depends on the boolean and not on the card, so an update of the card's fields
  // doesn't run it again.
  useEffect(() => {
    if (isMissing) navigation.goBack();
  }, [isMissing, navigation]);
  // This return stands after the hooks, whose order must be the same in each render. It also
  // narrows the type: below it, card is known to be defined.
  if (isMissing) return null;

  return (
    <Modal backIcon={Cross}>
      <ModalHeader />
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'stretch',
          gap: scaleUsingHeight(14),
          padding: scaleUsingWidth(20),
          paddingTop: 0,
        }}
      >
        <PinForSms card={card} />
      </KeyboardAwareScrollViewWrapper>
    </Modal>
  );
}

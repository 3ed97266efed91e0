/*
 * Activates the current card once its last four digits have been typed. The digits are compared on
 * the device first; a code that matches goes to the activateCard saga, whose outcome comes back to
 * both success callbacks. Since the saga can also resolve with an error, each callback checks for
 * an active card before it acts. The first one refreshes the corporate lifecycle and shows the
 * confirmation, the second moves on to the next step.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, Keyboard, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { activateCard } from '@/business/bank/cards/cardsActions';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { fetchCorporateLifecycle } from '@/business/corporate/corporateActions';
import { selectIsExtendedOffer } from '@/business/corporate/corporateSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { CodeInput } from '@/ui/forms/CodeInput';
import { useCode } from '@/ui/forms/useCode';
import { PageHeading } from '@/ui/pages/PageHeading';
import { PaymentCard } from '@/ui/pictures/PaymentCard';

/**
 * Shared by the code's limit, the comparison and the number of boxes, which have to agree: with
 * five boxes and a slice of four, no complete code could match.
 */
const DIGITS = 4;

/** What the saga resolves with: the active card, or the error that it has shown. */
type Outcome = Partial<Card> | null;

/**
 * False for null, for a missing outcome and for an error without the active status, so callers
 * need no other check.
 */
const isActive = (outcome?: Outcome) => outcome?.statusCode === enumCardStatusCode.ACTIVE;

/**
 * One entry for each state of the form. Without a colour the heading gets undefined and the text
 * falls back to a grey of the theme.
 */
const MESSAGES = {
  asked: {
    title: 'screens.cardActivation.verifyYourCard',
    text: 'screens.cardActivation.enterLast4Digits',
    color: undefined,
  },
  wrong: {
    title: 'screens.cardActivation.wrongNumbers',
    text: 'screens.cardActivation.numbersAreWrongRetry',
    color: THEME.danger.default,
  },
  correct: {
    title: 'screens.cardActivation.correctNumbers',
    text: 'screens.cardActivation.youCanGoToNextStep',
    color: THEME.primary.default,
  },
} as const;

/** Whoever types the end of the card's number has the card in hand. */
export function CardActivationForm() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const card = useSelector(selectCurrentCard);
  const isBlack = useSelector(selectIsExtendedOffer);
  const [isActivated, setIsActivated] = useState(false);
  // The assertion on card leans on isValid below, which accepts no code while the store has no
  // current card.
  const [activate, activating] = useAsync<[string], Outcome>((code) => activateCard({ card: card!, code }));
  useNoWayBack(activating);

  const { codeRef, codeValid, onChange } = useCode<Outcome>({
    limit: DIGITS,
    timeoutBeforeSuccessNavigate: 1000,
    // Compared as text, so zeros count: for a number ending in "0042", slice(-4) gives "0042", and
    // "42" doesn't match.
    isValid: (code) => !!card && code === card.visibleNumber.slice(-DIGITS),
    onSubmit: activate,
    // After an outcome that isn't active, the form keeps its first message, because the saga has
    // already shown the error.
    onSuccess(_code, outcome) {
      if (!isActive(outcome)) return;
      dispatch(fetchCorporateLifecycle());
      Keyboard.dismiss();
      // Switches the texts to "correct". It is set here and not when the digits match, since
      // matching digits alone don't make the card active.
      setIsActivated(true);
    },
    // Called apart from onSuccess, so it has to check the outcome itself. The step is replaced and
    // not pushed, which keeps the finished form out of the way back.
    onSuccessNavigate(_code, outcome) {
      if (isActive(outcome)) navigation.replace('CARD_ACTIVATION_ATM');
    },
  });
  // Only an explicit false counts as wrong; a code that hasn't been judged yet leaves the opening
  // question in place.
  const isWrong = codeValid === false;
  // A wrong code takes precedence, then the activation, then the question.
  const { title, text, color } = MESSAGES[isWrong ? 'wrong' : isActivated ? 'correct' : 'asked'];

  return (
    <KeyboardAwareScrollViewWrapper
      contentContainerStyle={{
        alignItems: 'stretch',
        gap: scaleUsingHeight(8),
        padding: scaleUsingWidth(20),
      }}
    >
      <View style={{ alignItems: 'center' }}>
        <PaymentCard isBlack={isBlack} state="back" size={190} />
        {activating.isLoading && (
          <View
            style={{
              position: 'absolute',
              top: 0,
              padding: 8,
              borderRadius: 40,
              backgroundColor: THEME.white,
            }}
          >
            <ActivityIndicator size="large" color={THEME.primary.default} />
          </View>
        )}
      </View>
      <PageHeading text={t(title)} color={color} />
      <Typography.Text
        text={t(text)}
        family="MUKTA_REGULAR"
        weight="H4"
        color={color ?? THEME.info[500]}
        centered
      />
      <View style={{ alignSelf: 'center', width: scaleUsingWidth(230), marginTop: scaleUsingHeight(12) }}>
        <CodeInput
          ref={codeRef}
          length={DIGITS}
          onChange={onChange}
          hasError={!codeValid}
          color={isWrong ? THEME.danger.default : undefined}
          isNewCode
        />
      </View>
    </KeyboardAwareScrollViewWrapper>
  );
}

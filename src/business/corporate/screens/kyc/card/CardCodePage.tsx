/*
 * Draws the page on which a PIN is typed, for the first choice of it as well as for its
 * repetition. The state comes from the caller's useCode, and the page reads the length, the error
 * and the submit from it. The caller picks the message while the page picks the colours, both by
 * code.hasError(), so that words and colour change together.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectHasInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { IllustrationContainer } from '@/ui/containers/IllustrationContainer';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { CodeInput } from '@/ui/forms/CodeInput';
import type { useCode } from '@/ui/forms/useCode';
import { PageHeading } from '@/ui/pages/PageHeading';
import { SecretCode } from '@/ui/pictures/SecretCode';

/** From the hidden field, at the top of the boxes, to the lower edge of the button. */
const ROOM_FOR_BUTTON = scaleUsingWidth(58) + scaleUsingHeight(60);

/** As high as its square, in which most pictures are as wide. */
const Picture = () => <SecretCode size={92} />;

type CardCodePageProps = {
  /**
   * The whole result of useCode: the page needs its ref, its limit, its form and its handlers.
   */
  code: ReturnType<typeof useCode>;
  /** The page's group of texts, and the part of it that fits the moment. */
  texts: 'code' | 'confirm';
  /**
   * Each of these names a group of texts with part1, part2, part3 and part3HasAccount, so a new
   * message needs all four.
   */
  message: 'code.subtitle' | 'code.error.tooEasy' | 'confirm.subtitle' | 'confirm.error.notSame';
};

/** Four boxes for the PIN of a card to come. */
export function CardCodePage({ code, texts, message }: CardCodePageProps) {
  const { t } = useTranslation();
  // Changes only the end of the message: part3HasAccount takes the place of part3.
  const hasAccount = useSelector(selectHasInternalAccount);
  const hasError = code.hasError();
  // With the message 'code.subtitle' the first key becomes 'screens.kyc.card.code.subtitle.part1'.
  // Through `as const` the type stays that pattern instead of any string.
  const group = `screens.kyc.card.${message}` as const;
  const color = hasError ? THEME.danger.default : THEME.info[500];
  // The button stays disabled until the typed code is exactly code.limit long, so a shorter one
  // can't be sent from here.
  return (
    <KeyboardAwareScrollViewWrapper
      bottomOffset={ROOM_FOR_BUTTON}
      contentContainerStyle={{ padding: scaleUsingWidth(20), gap: scaleUsingHeight(14) }}
    >
      <IllustrationContainer source={Picture} color={THEME.primary[90]} />
      <PageHeading text={t(`screens.kyc.card.${texts}.title`)} />
      <Typography.MixedText
        weight="H4"
        textFamily="MUKTA_REGULAR"
        style={{ textAlign: 'center' }}
        textArray={[
          { key: 'part1', text: `${t(`${group}.part1`)} `, color },
          { key: 'part2', text: `${t(`${group}.part2`)} `, color, textFamily: 'MUKTA_BOLD' },
          { key: 'part3', text: t(hasAccount ? `${group}.part3HasAccount` : `${group}.part3`), color },
        ]}
      />
      <View>
        <CodeInput
          ref={code.codeRef}
          testID="cardCode"
          length={code.limit}
          isNewCode
          onChange={code.onChange}
          hasError={hasError}
          color={hasError ? THEME.danger.default : THEME.primary.default}
        />
      </View>
      <Buttons.Primary
        label={t('common.next')}
        withoutSpacing
        noMargin
        disabled={code.form.code.length !== code.limit}
        onPress={code.form.submit}
      />
    </KeyboardAwareScrollViewWrapper>
  );
}

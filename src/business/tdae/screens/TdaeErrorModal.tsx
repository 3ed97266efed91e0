/*
 * Shows one card for several refusals, with the route's name choosing the picture and the texts.
 * The table holds what differs between them, and the component builds the rest from a common
 * pattern of text keys. Both buttons are the same for each refusal: one leads to the agency's
 * website, the other to support.
 */
import { TdaeCard } from '@/business/tdae/components/TdaeCard';
import { tdaeNavigateTo } from '@/business/tdae/tdaeNavigateTo';
import { makeUrssafLink } from '@/business/tdae/urssafLink';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { Typography } from '@/design-system/components/typography/Typography';
import { BrokenCup } from '@/ui/pictures/BrokenCup';
import { MagnifyingGlass } from '@/ui/pictures/MagnifyingGlass';

/**
 * Each `texts` in the table extends this prefix, and the component then adds .header, .title and
 * .cta. A new entry therefore needs these three texts besides those it names itself.
 */
const GROUP = 'screens.services.urssaf';

/** `text` stands by itself, `sentence` ends with the agency's address or with `end`. */
const MESSAGES = {
  MODAL_TDAE_MANDATE_ERROR: {
    picture: BrokenCup,
    texts: `${GROUP}.mandateError`,
    text: `${GROUP}.mandateError.text`,
    sentence: `${GROUP}.mandateError.subTextPart1`,
    end: `${GROUP}.mandateError.subTextPart2`,
  },
  MODAL_TDAE_UNKNOWN_ACCOUNT_ERROR: {
    picture: MagnifyingGlass,
    texts: `${GROUP}.unknownAccount`,
    text: undefined,
    sentence: `${GROUP}.unknownAccount.text`,
    end: undefined,
  },
  MODAL_TDAE_CANCEL_UNKNOWN_ACCOUNT_ERROR: {
    picture: MagnifyingGlass,
    texts: `${GROUP}.cancelUnknownAccount`,
    text: undefined,
    sentence: `${GROUP}.cancelUnknownAccount.text`,
    end: undefined,
  },
  MODAL_TDAE_MANDATE_ALREADY_CANCELLED_ERROR: {
    picture: MagnifyingGlass,
    texts: `${GROUP}.mandateAlreadyCancelledError`,
    text: undefined,
    sentence: `${GROUP}.mandateAlreadyCancelledError.text`,
    end: undefined,
  },
  MODAL_TDAE_UNKNOWN_MANDATE_ERROR: {
    picture: BrokenCup,
    texts: `${GROUP}.unknownMandate`,
    text: `${GROUP}.unknownMandate.text`,
    sentence: `${GROUP}.unknownMandate.subText`,
    end: undefined,
  },
} as const;

/**
 * The keys of the table double as route names, so a modal registered under another name would find
 * no message.
 */
type TdaeErrorModalProps = {
  /** Tells the message. */
  route: { name: keyof typeof MESSAGES };
};

/** Why the agency refused what was asked of it, and where to put it right. */
export function TdaeErrorModal({ route }: TdaeErrorModalProps) {
  const { t } = useTranslation();
  // MODAL_TDAE_MANDATE_ERROR has both `text` and `end`: a paragraph of its own stands above, and
  // the sentence closes with the bold end. MODAL_TDAE_UNKNOWN_ACCOUNT_ERROR has neither: the
  // paragraph falls away and the sentence closes with the link.
  const { picture, texts, text, sentence, end } = MESSAGES[route.name];
  return (
    <TdaeCard
      header={t(`${texts}.header`)}
      picture={picture}
      title={t(`${texts}.title`)}
      buttons={
        <>
          <Buttons.Primary
            label={t(`${texts}.cta`)}
            withoutSpacing
            noMargin
            onPress={tdaeNavigateTo.urssafWebsite}
          />
          <Buttons.Secondary
            label={t('common.contactSupport')}
            withoutSpacing
            onPress={tdaeNavigateTo.contactSupportModal}
          />
        </>
      }
    >
      {text && <Typography.Text text={t(text)} family="MUKTA_REGULAR" weight="H4" centered />}
      <MixedText
        weight="H4"
        textFamily="MUKTA_REGULAR"
        style={{ textAlign: 'center' }}
        textArray={[
          { key: 'sentence', text: t(sentence) },
          end ? { key: 'end', text: t(end), textFamily: 'MUKTA_BOLD' } : makeUrssafLink(),
        ]}
      />
    </TdaeCard>
  );
}

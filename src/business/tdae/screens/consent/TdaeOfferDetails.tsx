/*
 * Lays out the description of the service as a scrolling page with a fixed button below. Three
 * small helpers turn text keys into headings, paragraphs and bold pieces, so that the page reads
 * as a list of its contents. The button and its loading state come from the hook for taking the
 * service, and the links in the text open websites.
 */
import { View } from 'react-native';
import { useTdaeTakeService } from '@/business/tdae/hooks/useTdaeTakeService';
import { UrssafLogo } from '@/business/tdae/pictures/UrssafLogo';
import { tdaeNavigateTo } from '@/business/tdae/tdaeNavigateTo';
import { makeLink, makeUrssafLink } from '@/business/tdae/urssafLink';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { type TextKey, useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { MixedText, type TextPiece } from '@/design-system/components/typography/MixedText';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';

/**
 * Most of the page's own texts lie under this prefix. Those for the title, the short description
 * and two of the headings are given with their full keys instead.
 */
const GROUP = 'screens.services.urssaf.details';

/** Tells all about the declaration service. */
export function TdaeOfferDetails() {
  const { t } = useTranslation();
  // The hook owns the whole course after the press; this page only passes the handler on and shows
  // that it is running.
  const { handleTakeServicePress, isLoading } = useTdaeTakeService({ goBack: true });

  // The role makes these headings for screen readers, too, so a new section should use this helper
  // rather than a bold paragraph.
  const heading = (key: TextKey) => (
    <Typography.Text text={t(key)} role="heading" family="MUKTA_BOLD" weight="H4" style={{ marginTop: 8 }} />
  );
  // Takes text keys and finished pieces in any mix and sets them as one running text. For the
  // intro, the strings intro1 and intro3 become pieces whose text key is also their `key`, while
  // the link between them is passed on as it is.
  const paragraph = (...pieces: (TextKey | TextPiece)[]) => (
    <MixedText
      weight="H4"
      textFamily="MUKTA_REGULAR"
      textArray={pieces.map((piece) => (typeof piece === 'string' ? { key: piece, text: t(piece) } : piece))}
    />
  );
  // Gives a piece and not an element, so it belongs among the arguments of `paragraph`, as with
  // account2 between account1 and the link.
  const bold = (key: TextKey): TextPiece => ({ key, text: t(key), textFamily: 'MUKTA_BOLD' });

  // The button stands outside the scroll view, so it stays in reach however far the customer has
  // read.
  return (
    <Modal backIcon={Cross}>
      <ModalHeader>
        <Typography.Text
          text={t('screens.services.urssaf.title')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
          centered
        />
      </ModalHeader>
      <ModalScrollView
        style={{ flex: 1 }}
        showsVerticalScrollIndicator={false}
        containerStyle={{ gap: scaleUsingHeight(12), padding: scaleUsingWidth(16) }}
      >
        <Typography.Text text={t('screens.services.urssaf.desc')} family="MUKTA_BOLD" weight="H4" />
        <View>
          <Typography.Text
            text={t(`${GROUP}.free1`)}
            family="MUKTA_BOLD"
            weight="H4"
            color={THEME.primary.default}
          />
          <Typography.Text text={t(`${GROUP}.free2`)} family="MUKTA_REGULAR" weight="H4" />
        </View>
        {heading('screens.services.urssaf.about')}
        <View style={{ alignItems: 'flex-start' }}>
          <UrssafLogo />
        </View>
        {paragraph(
          `${GROUP}.intro1`,
          makeLink(t(`${GROUP}.intro2`), tdaeNavigateTo.microDefinitionWebsite),
          `${GROUP}.intro3`,
        )}
        {heading('screens.services.offerDescription')}
        {paragraph(`${GROUP}.desc1`)}
        {heading(`${GROUP}.desc2`)}
        {paragraph(`${GROUP}.desc3`)}
        {heading(`${GROUP}.desc4`)}
        {paragraph(`${GROUP}.desc5`)}
        {heading(`${GROUP}.desc6`)}
        {paragraph(
          `${GROUP}.desc7.part1`,
          makeLink(t(`${GROUP}.desc7.part2`), tdaeNavigateTo.socialContributionsWebsite),
          `${GROUP}.desc7.part3`,
        )}
        {heading(`${GROUP}.bottomText.title`)}
        {paragraph(`${GROUP}.bottomText.account1`, bold(`${GROUP}.bottomText.account2`), makeUrssafLink())}
        {paragraph(
          `${GROUP}.bottomText.mandat1`,
          makeLink(t(`${GROUP}.bottomText.mandat2`), tdaeNavigateTo.debitMandateWebsite),
        )}
      </ModalScrollView>
      <View style={{ padding: scaleUsingWidth(16), backgroundColor: THEME.primary[90] }}>
        <Buttons.Primary
          label={t(`${GROUP}.discover`)}
          withoutSpacing
          noMargin
          loading={isLoading}
          onPress={handleTakeServicePress}
        />
      </View>
    </Modal>
  );
}

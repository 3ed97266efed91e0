/*
 * Explains a question about the residence in a modal that scrolls, with the button kept outside
 * the scrolled part so that it stays in reach however long the text is. The modal takes no
 * parameters and changes no answer: the button only goes back, through the shared navigation
 * helper instead of the navigation hook.
 */
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';

const TEXTS = 'screens.kyc.identity.fiscalResidenceInformation';
/**
 * Both paragraphs share this line height, so they look like one running text. It grows with the
 * width of the screen, as the padding does, while the gap between the blocks follows the height.
 */
const LINE = { lineHeight: scaleUsingWidth(24) };

/** Why a company is asked what it lives of. */
export function ResidenceChoiceInformation() {
  const { t } = useTranslation();
  return (
    <Modal backIcon={Cross}>
      <ModalHeader />
      <ModalScrollView containerStyle={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}>
        <Typography.Text
          text={t(`${TEXTS}.title`)}
          role="heading"
          family="MUKTA_BOLD"
          weight="H3"
          style={{ lineHeight: scaleUsingWidth(30) }}
        />
        <Typography.Text text={t(`${TEXTS}.text1`)} family="MUKTA_REGULAR" weight="H4" style={LINE} />
        <Typography.MixedText
          weight="H4"
          textFamily="MUKTA_REGULAR"
          style={LINE}
          textArray={[
            { key: 'text2', text: t(`${TEXTS}.text2`) },
            { key: 'text3', text: t(`${TEXTS}.text3`), textFamily: 'MUKTA_BOLD' },
            { key: 'text4', text: t(`${TEXTS}.text4`) },
            { key: 'text5', text: t(`${TEXTS}.text5`), textFamily: 'MUKTA_BOLD' },
            { key: 'text6', text: t(`${TEXTS}.text6`) },
          ]}
        />
      </ModalScrollView>
      <Buttons.Primary label={t('common.understood')} onPress={goBackWithRef} />
    </Modal>
  );
}

/*
 * Fills a message modal with the partner's logo, a translated explanation and a link to the
 * partner's website.
 */
import { PartnersLinks } from '@/core/brand/externalLinks';
import { openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { MessageModal } from '@/ui/modals/MessageModal';
import { LemonwayLogo } from './LemonwayLogo';

/** Who cashes the cheques. */
export function LemonwayMoreInfo() {
  const { t } = useTranslation();
  // The button is given a label and no handler, so what a press on it does is left to the modal.
  // The website link is a child and brings its own handler.
  return (
    <MessageModal
      picture={<LemonwayLogo size={44} />}
      title={t('cheque.lemonwayMoreInfo.title')}
      text={t('cheque.lemonwayMoreInfo.desc')}
      note={t('cheque.lemonwayMoreInfo.modality')}
      buttons={[{ label: t('common.noted') }]}
    >
      <Buttons.Ternary
        label={t('cheque.lemonwayMoreInfo.website')}
        onPress={() => openURL(PartnersLinks.LEMONWAY)}
      />
    </MessageModal>
  );
}

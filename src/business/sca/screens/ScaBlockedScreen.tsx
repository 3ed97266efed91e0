/*
 * Tells the user that they are locked out, and offers the way to support. Nothing is loaded, sent
 * or stored here: the page draws translated texts and a picture, and its one button opens the
 * support modal. It takes no parameters, so whoever opens it has nothing to hand over.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalFooter } from '@/ui/modals/ModalFooter';
import { PageHeading } from '@/ui/pages/PageHeading';
import { AccountBlocked } from '@/ui/pictures/AccountBlocked';

/** Too many wrong secret codes. */
export function ScaBlockedScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // The button's label belongs to the texts of `sca.scaRequest`, unlike the others, which come
  // from `sca.scaBlocked`. Whoever changes that label changes it wherever else the key is used.
  return (
    <Modal backIcon={Cross}>
      <ModalBody containerStyle={{ gap: scaleUsingHeight(16) }}>
        <AccountBlocked />
        <PageHeading text={t('sca.scaBlocked.title')} />
        <Typography.Text
          text={t('sca.scaBlocked.desc')}
          family="MUKTA_REGULAR"
          weight="H4"
          color={THEME.info[800]}
          centered
        />
      </ModalBody>
      <ModalFooter>
        <Typography.Text text={t('sca.scaBlocked.footerTitle')} family="MUKTA_BOLD" weight="H4" centered />
        <Buttons.Ternary
          label={t('sca.scaRequest.button')}
          withoutSpacing
          onPress={() => navigate('MODAL_CONTACT_SUPPORT')}
        />
      </ModalFooter>
    </Modal>
  );
}

/*
 * Shows a clock and a message that asks nothing of the user, with two ways on. The help button
 * opens the support modal, while the other one goes back to the screen from which this page was
 * opened. The page reads no status and loads nothing, so it doesn't change or close by itself when
 * the check ends.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { PicturePage } from '@/ui/pages/PicturePage';
import { Clock } from '@/ui/pictures/Clock';

/** The user's papers are still being read. */
export function PendingIdentification() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  return (
    <Modal backIcon={Cross}>
      <PicturePage
        picture={<Clock size={157} />}
        title={t('screens.pendingIdentification.title')}
        text={t('screens.pendingIdentification.message')}
      >
        <Buttons.Ternary
          label={`${t('common.needHelp')} ?`}
          withoutSpacing
          onPress={() => navigation.navigate('MODAL_CONTACT_SUPPORT')}
        />
        <Buttons.Primary
          label={t('common.noted')}
          withoutSpacing
          noMargin
          onPress={() => navigation.goBack()}
        />
      </PicturePage>
    </Modal>
  );
}

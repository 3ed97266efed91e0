/*
 * Shows a modal about a newer version, with one button to put it off and one that leads to the
 * store. Both close the modal, so the choice lies only in whether the store page opens first. The
 * address comes from the same slice as on the screen for a required update, but here the user goes
 * on with the app either way.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { FIXED_COLORS } from '@/core/brand/theme';
import { goBackWithRef, openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { selectUpdate } from '@/core/updates/updateAvailableSlice';
import { Button } from '@/design-system/components/buttons/Button';
import { Typography } from '@/design-system/components/typography/Typography';
import { IllustrationContainer } from '@/ui/containers/IllustrationContainer';
import { Cross } from '@/ui/icons/Cross';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';
import { PhoneUpdate } from '@/ui/pictures/PhoneUpdate';

/** Offers a newer version that nobody has to take. */
export function UpdateAvailable() {
  const { t } = useTranslation();
  // Read at each render, so `openStore` uses the address that the slice holds at the time, if
  // there is one.
  const update = useSelector(selectUpdate);

  function openStore() {
    // Without a known update there is no address to open; the press then only closes the modal.
    if (update) openURL(update.storeUrl);
    // Stands outside the condition, so the user is never held in the modal. It does not wait for
    // `openURL` to finish either, so the modal is gone when the user returns from the store.
    goBackWithRef();
  }

  return (
    <AdaptiveModal
      backIcon={Cross}
      footer={
        <View style={{ gap: 16, padding: 16 }}>
          <Button variant="secondary" onPress={goBackWithRef}>
            {t('screens.updateAvailable.later')}
          </Button>
          <Button onPress={openStore}>{t('screens.updateAvailable.updateNow')}</Button>
        </View>
      }
    >
      <View style={{ paddingTop: 16, paddingHorizontal: 16 }}>
        <IllustrationContainer source={PhoneUpdate} />
        <Typography.Text
          text={t('screens.updateAvailable.title')}
          role="heading"
          family="MUKTA_BOLD"
          color={FIXED_COLORS.info[600]}
          centered
          style={{ fontSize: 24, lineHeight: 32 }}
        />
        <Typography.Text
          text={t('screens.updateAvailable.subTitle')}
          family="MUKTA_LIGHT"
          color={FIXED_COLORS.info[600]}
          centered
          style={{ fontSize: 16, lineHeight: 24, marginVertical: 16 }}
        />
        <Typography.Text
          text={t('screens.updateAvailable.desc')}
          family="MUKTA_REGULAR"
          color={FIXED_COLORS.info[400]}
          centered
          style={{ fontSize: 16, lineHeight: 24 }}
        />
      </View>
    </AdaptiveModal>
  );
}

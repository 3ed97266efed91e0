/*
 * Tells the user that the app must be updated and offers a button to the store page. The address
 * comes from the update slice, which `forgetUser` keeps, so signing out does not lose it. Pressing
 * the button leaves this screen where it is, and nothing on it leads back.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import {
  getCurrentRouteName,
  openURL,
  useDisableAndroidBackButton,
} from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { selectUpdate } from '@/core/updates/updateAvailableSlice';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { hideSplash } from '@/platform/splash';
import { WhitePage } from '@/ui/pages/WhitePage';
import { PhoneUpdate } from '@/ui/pictures/PhoneUpdate';

/** The only screen that is left while an update is required. */
export function MajorUpdateRequired() {
  const { t } = useTranslation();
  // May be empty, in which case the screen still shows but a press on the button does nothing.
  const update = useSelector(selectUpdate);
  // A modal that was open before can still be closed.
  useDisableAndroidBackButton(() => getCurrentRouteName() === 'MAJOR_UPDATE_REQUIRED');
  // Runs once, after the first draw, so that the splash gives way to finished content. React takes
  // what an effect returns as its cleanup, so `hideSplash` must return nothing or a function.
  useEffect(hideSplash, []);

  return (
    <WhitePage
      outsideTabNavigation
      style={{
        justifyContent: 'center',
        gap: scaleUsingHeight(16),
        paddingHorizontal: scaleUsingWidth(16),
      }}
    >
      <PhoneUpdate />
      <Typography.Text
        text={t('screens.updateAvailable.title')}
        role="heading"
        family="MUKTA_BOLD"
        weight="H3"
        centered
      />
      <Typography.Text
        text={t('screens.updateAvailable.requiredUpdate')}
        family="MUKTA_LIGHT"
        weight="H4"
        color={THEME.black}
        centered
      />
      <Buttons.Primary
        label={t('screens.updateAvailable.updateNow')}
        withoutSpacing
        onPress={() => update && openURL(update.storeUrl)}
      />
    </WhitePage>
  );
}

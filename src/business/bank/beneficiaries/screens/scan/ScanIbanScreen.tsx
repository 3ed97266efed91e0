/*
 * Lays the camera, the dimming layer and the controls over one another on black. Text that the
 * camera reads goes to onText from useScanIban; the first IBAN in it opens the confirmation and,
 * by way of detectedIban, takes the camera off the screen until the find is reset. The window's
 * measures are shared with the dimming layer, so the title, the refusal text and the torch row
 * stay aligned with the opening.
 */
import { useEffect } from 'react';
import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/app/routes/records';
import { useScanIban } from '@/business/bank/beneficiaries/hooks/useScanIban';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { TextCamera } from '@/platform/text-camera';
import { FormSwitch } from '@/ui/forms/FormSwitch';
import { Cross } from '@/ui/icons/Cross';
import { SCAN_WINDOW, ScanBackgroundSvg } from './ScanBackgroundSvg';

/** Reads an IBAN with the camera. */
export function ScanIbanScreen({ navigation, route }: ScreenProps<'MODAL_SCAN_IBAN'>) {
  const { t } = useTranslation();
  // The torch row starts above the bottom inset and is shorter by as much: an inset of 34 leaves
  // it 88 high, and 34 + 88 ends at the window's lower edge, 122 from the bottom.
  const insets = useSafeAreaInsets();
  // mayScan has three states. While the permission is still being asked for it is undefined, and
  // neither the camera nor the refusal text shows; that is why the text tests for false and not
  // for a falsy value. A request that fails counts as a refusal.
  const { mayScan, detectedIban, onText, torchEnabled, onTorchSwitchChange } = useScanIban(
    route.params.setIban,
  );
  // Tied to mounting and not to focus, so this effect leaves the bar light while the confirmation
  // lies on top.
  useEffect(() => {
    // The phone's clock and battery stay legible on black, and on the white pages afterwards.
    StatusBar.setBarStyle('light-content');
    return () => StatusBar.setBarStyle('dark-content');
  }, []);

  return (
    <View style={{ flex: 1, backgroundColor: THEME.black }}>
      {/* Drawn anew after each find: it would repeat the text that the user has just refused. */}
      {mayScan && !detectedIban && <TextCamera isTorchOn={torchEnabled} onText={onText} />}
      <ScanBackgroundSvg />
      {mayScan === false && (
        <View
          style={{
            position: 'absolute',
            top: SCAN_WINDOW.top,
            bottom: SCAN_WINDOW.bottom,
            left: SCAN_WINDOW.side,
            right: SCAN_WINDOW.side,
            justifyContent: 'center',
          }}
        >
          <Typography.Text
            text={t('screens.scanIban.cameraRefused')}
            family="MUKTA_REGULAR"
            weight="H4"
            color={THEME.white}
            centered
            style={{ padding: scaleUsingWidth(24) }}
          />
        </View>
      )}
      {/* Title and torch keep to the room that the window leaves, which is the same on each phone. */}
      <View
        style={{
          height: SCAN_WINDOW.top,
          justifyContent: 'flex-end',
          paddingBottom: 24,
          paddingHorizontal: SCAN_WINDOW.side,
        }}
      >
        <Typography.Text
          text={t('screens.scanIban.title')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
          color={THEME.white}
          centered
        />
      </View>
      <View
        style={{
          position: 'absolute',
          bottom: insets.bottom,
          left: SCAN_WINDOW.side,
          right: SCAN_WINDOW.side,
          height: SCAN_WINDOW.bottom - insets.bottom,
          justifyContent: 'center',
        }}
      >
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
            padding: 16,
            borderRadius: 8,
            backgroundColor: colorWithOpacity(THEME.white, 0.2),
          }}
        >
          <Typography.Text
            text={t('screens.scanIban.enableTorch')}
            family="MUKTA_BOLD"
            weight="H4"
            color={THEME.white}
          />
          <FormSwitch
            label={t('screens.scanIban.enableTorch')}
            value={torchEnabled}
            onValueChange={onTorchSwitchChange}
          />
        </View>
      </View>
      <Buttons.Icon
        icon={<Cross size={32} color={THEME.white} />}
        label={t('common.close')}
        onPress={() => navigation.goBack()}
        style={{ position: 'absolute', top: insets.top + 24, right: scaleUsingWidth(16) }}
      />
    </View>
  );
}

import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/app/routes/records';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { TextCamera } from '@/platform/text-camera';
import { FormSwitch } from '@/ui/forms/FormSwitch';
import { Cross } from '@/ui/icons/Cross';
import { ScanBackgroundSvg } from './ScanBackgroundSvg';
import { useScanIban } from './useScanIban';

/** Reads an IBAN with the camera. */
export function ScanIbanScreen({ navigation, route }: ScreenProps<'MODAL_SCAN_IBAN'>) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const { mayScan, detectedIban, onText } = useScanIban(route.params.setIban);
  const [torchEnabled, setTorchEnabled] = useState(false);

  return (
    <View style={{ flex: 1, backgroundColor: THEME.black }}>
      {/* Drawn anew after each find: it would repeat the text that the user has just refused. */}
      {mayScan && !detectedIban && <TextCamera isTorchOn={torchEnabled} onText={onText} />}
      <ScanBackgroundSvg />
      {mayScan === false && (
        <View
          style={{
            position: 'absolute',
            top: 180,
            bottom: 122,
            left: 24,
            right: 24,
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
      <Typography.Text
        text={t('screens.scanIban.title')}
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H4"
        color={THEME.white}
        centered
        style={{ marginTop: insets.top + scaleUsingHeight(96), marginHorizontal: scaleUsingWidth(24) }}
      />
      <View
        style={{
          position: 'absolute',
          bottom: insets.bottom + scaleUsingHeight(32),
          left: 24,
          right: 24,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          padding: scaleUsingWidth(16),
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
          onValueChange={setTorchEnabled}
        />
      </View>
      <Buttons.Icon
        icon={<Cross size={32} color={THEME.white} />}
        label={t('common.close')}
        onPress={() => navigation.goBack()}
        style={{ position: 'absolute', top: insets.top + scaleUsingHeight(24), right: scaleUsingWidth(16) }}
      />
    </View>
  );
}

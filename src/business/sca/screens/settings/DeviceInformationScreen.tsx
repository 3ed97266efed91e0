/*
 * Shows the name of the phone that approves operations and the date of its association, both read
 * from the store. It changes nothing: the button only moves on to the next step. Either detail may
 * be missing, and the card then simply leaves out its line.
 */
import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectDeviceName, selectDeviceSynchroDate } from '@/business/sca/scaSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { dayjs } from '@/core/format/frenchDates';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { MobileDevice } from '@/ui/icons/MobileDevice';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { SettingHeading } from './SettingHeading';

/** Which phone approves the user's operations. */
export function DeviceInformationScreen({ onFocus, goToNextPage }: StepPageProps) {
  const { t } = useTranslation();
  // Tells the step navigator that this page is in front, each time it gains focus. The modal's
  // title and icon follow from that.
  useFocusEffect(onFocus);
  // This is the phone known to the store, which needn't be the one in the user's hand.
  const deviceName = useSelector(selectDeviceName);
  const createdAt = useSelector(selectDeviceSynchroDate);
  // The date is tested before it is formatted, because dayjs takes undefined for the present
  // moment and would show today as the day of association. DD MMMM YYYY writes the day with two
  // digits and the month in full, so the fifth of a month starts with 05.
  return (
    <ModalScrollView containerStyle={{ padding: scaleUsingWidth(20), gap: scaleUsingHeight(24) }}>
      <SettingHeading
        icon={MobileDevice}
        title={t('screens.userSettings.security.scaDevice.deviceInformation.title')}
        desc={t('screens.userSettings.security.scaDevice.deviceInformation.desc')}
      />
      <View
        style={{
          gap: scaleUsingHeight(4),
          padding: scaleUsingWidth(16),
          borderWidth: 2,
          borderRadius: 16,
          borderColor: THEME.info[100],
          backgroundColor: THEME.info[90],
        }}
      >
        {deviceName ? <Typography.Text text={deviceName} family="MUKTA_BOLD" weight="H4" /> : null}
        {createdAt ? (
          <Typography.Text
            text={t('screens.userSettings.security.scaDevice.deviceInformation.associateAt', {
              date: dayjs(createdAt).format('DD MMMM YYYY'),
            })}
            family="MUKTA_REGULAR"
            weight="H5"
          />
        ) : null}
        <Buttons.Primary
          label={t('screens.userSettings.security.scaDevice.deviceInformation.cta')}
          withoutSpacing
          noMargin
          onPress={() => goToNextPage()}
          style={{ marginTop: scaleUsingHeight(12) }}
        />
      </View>
    </ModalScrollView>
  );
}

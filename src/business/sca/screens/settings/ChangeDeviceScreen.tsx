/*
 * Last step of the trusted phone's settings: it reports its focus to the step navigator and sends
 * the user to the support, since the phone can't be changed from here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useTranslation } from '@/core/texts/I18n';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { AskSupport } from './AskSupport';

export function ChangeDeviceScreen({ onFocus }: StepPageProps) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  return (
    <AskSupport
      title={t('screens.userSettings.security.scaDevice.changeDevice.title')}
      desc={t('screens.userSettings.security.scaDevice.changeDevice.desc')}
    />
  );
}

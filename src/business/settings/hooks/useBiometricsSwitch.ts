import { useEffect, useState } from 'react';
import { logException } from '@/core/errors/logging';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { askForBiometrics } from '@/platform/biometrics';

type Flag = {
  read: () => Promise<boolean>;
  write: (isOn: boolean) => Promise<void>;
};

/** A switch of the phone: only its owner turns it on, and anybody who is signed in turns it off. */
export function useBiometricsSwitch({ read, write }: Flag) {
  const { t } = useTranslation();
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    read().then(setIsOn).catch(logException);
  }, [read]);

  function set(value: boolean) {
    write(value).catch(logException);
    setIsOn(value);
  }
  const [turnOn] = useAsync(() => askForBiometrics(t('common.connect')), { onSuccess: () => set(true) });
  return { isOn, toggle: () => (isOn ? set(false) : void turnOn()) };
}

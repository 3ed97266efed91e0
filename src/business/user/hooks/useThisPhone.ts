import { useCallback, useEffect, useRef } from 'react';
import { fetchDeviceSerialNumber } from '@/business/sca/scaActions';
import { type DispatchPromise, useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { getDeviceName } from '@/platform/device-name';

type Phone = { deviceSerialNumber?: string; deviceName: string };

const fetchSerialNumber = (dispatchPromise: DispatchPromise) =>
  new Promise<string | undefined>((resolve) => {
    const goWithout = () => resolve(undefined);
    dispatchPromise<string | null>(fetchDeviceSerialNumber(), { onCancel: goWithout }).then(
      (serialNumber) => resolve(serialNumber ?? undefined),
      goWithout,
    );
  });

async function identifyPhone(dispatchPromise: DispatchPromise): Promise<Phone> {
  const name = getDeviceName().catch(() => '');
  return { deviceSerialNumber: await fetchSerialNumber(dispatchPromise), deviceName: await name };
}

/** Finds out which phone this is, as every sign-in has to tell it. The function waits until that is known. */
export function useThisPhone(): () => Promise<Phone | undefined> {
  const dispatchPromise = useDispatchPromise();
  const phone = useRef<Promise<Phone>>(undefined);
  useEffect(() => {
    phone.current = identifyPhone(dispatchPromise);
  }, [dispatchPromise]);
  return useCallback(async () => phone.current, []);
}

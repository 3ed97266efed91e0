import { useCallback, useEffect, useRef } from 'react';
import { fetchDeviceSerialNumber } from '@/business/sca/scaActions';
import { type DispatchPromise, useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { getDeviceName } from '@/platform/device-name';

type Phone = { deviceSerialNumber?: string; deviceName: string };

async function identifyPhone(dispatchPromise: DispatchPromise): Promise<Phone> {
  const [serialNumber, deviceName] = await Promise.all([
    dispatchPromise<string | null>(fetchDeviceSerialNumber()).catch(() => null),
    getDeviceName().catch(() => ''),
  ]);
  return { deviceSerialNumber: serialNumber ?? undefined, deviceName };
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

import { useCallback, useEffect, useRef } from 'react';
import { fetchDeviceSerialNumber } from '@/business/sca/scaActions';
import { type DispatchOrNull, useDispatchOrNull } from '@/core/sagas/useDispatchOrNull';
import { getDeviceName } from '@/platform/device-name';

type Phone = { deviceSerialNumber?: string; deviceName: string };

async function identifyPhone(dispatchOrNull: DispatchOrNull): Promise<Phone> {
  const [serialNumber, deviceName] = await Promise.all([
    dispatchOrNull<string | null>(fetchDeviceSerialNumber()).catch(() => null),
    getDeviceName().catch(() => ''),
  ]);
  return { deviceSerialNumber: serialNumber ?? undefined, deviceName };
}

/** Finds out which phone this is, as every sign-in has to tell it. The function waits until that is known. */
export function useThisPhone(): () => Promise<Phone | undefined> {
  const dispatchOrNull = useDispatchOrNull();
  const phone = useRef<Promise<Phone>>(undefined);
  useEffect(() => {
    phone.current = identifyPhone(dispatchOrNull);
  }, [dispatchOrNull]);
  return useCallback(async () => phone.current, []);
}

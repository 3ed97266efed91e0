import { useEffect, useState } from 'react';
import { getDeviceName } from '@/platform/device-name';

/** The name that the user knows this phone by; empty until the phone has told it. */
export function useGetDeviceName(): string {
  const [name, setName] = useState('');
  useEffect(() => {
    getDeviceName().then(setName, () => {});
  }, []);
  return name;
}

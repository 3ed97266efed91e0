import { useEffect, useState } from 'react';
import { logException } from '@/core/errors/logging';
import { UserStorage } from '@/core/storage/UserStorage';

/** How often somebody has signed in on this phone, this time included; 0 until it is known. */
export function useGetConnectionCount(): number {
  const [count, setCount] = useState(0);
  useEffect(() => {
    UserStorage.getConnectionCount().then(setCount, logException);
  }, []);
  return count;
}

import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { Navigation } from '@/app/routes/records';
import { findIban } from '@/business/bank/beneficiaries/findIban';
import { logException } from '@/core/errors/logging';
import { mayUseCamera } from '@/platform/pictures';

/** Looks for an IBAN in what the camera reads, and has the user confirm the first one. */
export function useScanIban(setIban: (iban: string) => void) {
  const navigation = useNavigation<Navigation>();
  const [mayScan, setMayScan] = useState<boolean>();
  const [detectedIban, setDetectedIban] = useState('');
  const [torchEnabled, onTorchSwitchChange] = useState(false);
  /** Read at once: texts still arrive after an IBAN was found, and must not change it under the finger. */
  const isFound = useRef(false);

  useEffect(() => {
    mayUseCamera().then(setMayScan, (error) => {
      logException(error);
      setMayScan(false);
    });
  }, []);

  const resetIban = useCallback(() => {
    isFound.current = false;
    setDetectedIban('');
  }, []);
  useFocusEffect(resetIban);

  function onText(text: string) {
    // The camera still reads while its screen closes.
    if (isFound.current || !navigation.isFocused()) return;
    const iban = findIban(text);
    if (!iban) return;
    isFound.current = true;
    setDetectedIban(iban);
    navigation.navigate('MODAL_SCAN_IBAN_FOUND', { iban, setIban, resetIban });
  }
  return { mayScan, detectedIban, onText, torchEnabled, onTorchSwitchChange };
}

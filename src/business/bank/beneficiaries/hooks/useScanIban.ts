import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { Navigation } from '@/app/routes/records';
import { findIban } from '@/business/bank/beneficiaries/findIban';
import { logException } from '@/core/errors/logging';
import { mayUseCamera } from '@/platform/pictures';

/** Milliseconds in which an IBAN that was refused isn't offered again: enough to reach the cross of the camera. */
const PAUSE = 3000;

/** Looks for an IBAN in what the camera reads, and has the user confirm the first one. */
export function useScanIban(setIban: (iban: string) => void) {
  const navigation = useNavigation<Navigation>();
  const [mayScan, setMayScan] = useState<boolean>();
  const [detectedIban, setDetectedIban] = useState('');
  const [torchEnabled, onTorchSwitchChange] = useState(false);
  /** Read at once: texts still arrive after an IBAN was found, and must not change it under the finger. */
  const found = useRef('');
  const refused = useRef({ iban: '', at: 0 });

  useEffect(() => {
    mayUseCamera().then(setMayScan, (error) => {
      logException(error);
      setMayScan(false);
    });
  }, []);

  const resetIban = useCallback(() => {
    if (found.current) refused.current = { iban: found.current, at: Date.now() };
    found.current = '';
    setDetectedIban('');
  }, []);
  useFocusEffect(resetIban);

  function onText(text: string) {
    // The camera still reads while its screen closes.
    if (found.current || !navigation.isFocused()) return;
    const iban = findIban(text);
    if (!iban) return;
    // The paper may still lie before the lens.
    if (iban === refused.current.iban && Date.now() < refused.current.at + PAUSE) return;
    found.current = iban;
    setDetectedIban(iban);
    navigation.navigate('MODAL_SCAN_IBAN_FOUND', { iban, setIban, resetIban });
  }
  return { mayScan, detectedIban, onText, torchEnabled, onTorchSwitchChange };
}

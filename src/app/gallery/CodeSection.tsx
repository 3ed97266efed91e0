/*
 * Tries the code field: typing, refusal, loading and clearing, then a secret variant of four
 * digits. The page learns the code through onChange and derives the error from it on each render,
 * so there is no error state to keep in step.
 */
import { useRef, useState } from 'react';
import { THEME } from '@/core/brand/theme';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { CodeInput, type CodeInputHandle } from '@/ui/forms/CodeInput';
import { GalleryPage } from './GalleryPage';
import { Note } from './Note';

/** Any six digits but 123456 are refused. */
export function CodeSection() {
  // The field is given no value, so the page empties it through this handle.
  const field = useRef<CodeInputHandle>(null);
  const [code, setCode] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  // Judged only at full length: "12345" is not refused yet, "000000" is, and "123456" is not.
  const isRefused = code.length === 6 && code !== '123456';
  // Shows the loading state for one second.
  const load = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 1000);
  };
  return (
    <GalleryPage>
      <CodeInput
        ref={field}
        testID="code"
        onChange={setCode}
        hasError={isRefused}
        color={isRefused ? THEME.danger.default : undefined}
        isLoading={isLoading}
      />
      <Note text={isRefused ? 'Ce code est refusé' : `Code : ${code}`} centered />
      <Buttons.Secondary label="Vider" onPress={() => field.current?.clear()} />
      <Buttons.Secondary label="Charger" onPress={load} />
      <Note text="Secret, de quatre chiffres" />
      <CodeInput testID="pin" length={4} onChange={() => {}} autoFocus={false} secureTextEntry />
    </GalleryPage>
  );
}

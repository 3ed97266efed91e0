import { Platform } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { isValidHttpUrl } from '@/core/format/isValidHttpUrl';
import { BuiltPage } from '@/platform/built-page';
import { SETTINGS } from '@/settings';
import { buildTypeformPage } from './typeformPage';

type TypeformEmbedProps = {
  /** An address of the web; any other draws nothing. */
  url: string;
  /** Called at each submission that the form reports: some report one twice. */
  onSubmit: () => void;
};

/** A form of the form vendor. The answers go to the vendor alone. */
export function TypeformEmbed({ url, onSubmit }: TypeformEmbedProps) {
  if (!isValidHttpUrl(url)) return null;
  return (
    <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : 'height'} style={{ flex: 1 }}>
      <BuiltPage
        html={buildTypeformPage(url, SETTINGS.FORM_SCRIPT_URL ?? '')}
        onMessage={(text) => text === 'onSubmit' && onSubmit()}
      />
    </KeyboardAvoidingView>
  );
}

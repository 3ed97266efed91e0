import { useState } from 'react';
import { Platform, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { isValidHttpUrl } from '@/core/format/isValidHttpUrl';
import { BuiltPage } from '@/platform/built-page';
import { SETTINGS } from '@/settings';
import { GenericError } from '@/ui/block/GenericError';
import { buildTypeformPage } from './typeformPage';

type TypeformEmbedProps = {
  /** An address of the web; any other draws nothing. */
  url: string;
  /** Called at each submission that the form reports: some report one twice. */
  onSubmit: () => void;
};

/** A form of the form vendor. The answers go to the vendor alone. */
export function TypeformEmbed({ url, onSubmit }: TypeformEmbedProps) {
  const [isUnreachable, setIsUnreachable] = useState(false);
  if (!isValidHttpUrl(url)) return null;
  if (isUnreachable) {
    return (
      <View style={{ flex: 1, justifyContent: 'center' }}>
        <GenericError onRefreshPress={() => setIsUnreachable(false)} />
      </View>
    );
  }
  return (
    <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : 'height'} style={{ flex: 1 }}>
      <BuiltPage
        html={buildTypeformPage(url, SETTINGS.FORM_SCRIPT_URL ?? '')}
        onMessage={(text) => {
          if (text === 'onSubmit') onSubmit();
          if (text === 'unreachable') setIsUnreachable(true);
        }}
      />
    </KeyboardAvoidingView>
  );
}

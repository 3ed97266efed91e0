/*
 * Draws the entry of a secret code for the steps that choose and repeat it. It holds no state: the
 * digits, their number and the error belong to the useCode of the caller, who also decides what a
 * full entry leads to.
 */
import { View } from 'react-native';
import { ScaStep } from '@/business/sca/components/ScaStep';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { CodeInput } from '@/ui/forms/CodeInput';
import type { useCode } from '@/ui/forms/useCode';
import { SecretCode } from '@/ui/pictures/SecretCode';

type SecretCodeEntryProps = {
  code: ReturnType<typeof useCode>;
  title: string;
  /** Why the code was refused. */
  error: string;
  isLoading?: boolean;
};

/** Six boxes for a new secret code. */
export function SecretCodeEntry({ code, title, error, isLoading }: SecretCodeEntryProps) {
  // The error is read once per render, so text, picture frame and boxes agree on it.
  const { t } = useTranslation();
  const hasError = code.hasError();
  return (
    <ScaStep
      picture={<SecretCode />}
      title={title}
      text={hasError ? error : t('sca.enrollmentCode.desc')}
      hasError={hasError}
    >
      <View style={{ alignSelf: 'stretch' }}>
        <CodeInput
          ref={code.codeRef}
          testID="newCode"
          length={code.limit}
          isNewCode
          onChange={code.onChange}
          hasError={hasError}
          color={hasError ? THEME.danger.default : THEME.primary.default}
          isLoading={isLoading}
        />
      </View>
    </ScaStep>
  );
}

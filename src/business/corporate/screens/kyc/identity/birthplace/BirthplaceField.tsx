import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useIsHeld } from '@/core/navigation/pageHold';
import { Typography } from '@/design-system/components/typography/Typography';
import { FieldLegend } from '@/ui/forms/FieldLegend';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';

type BirthplaceFieldProps = {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  error?: string;
  /** The list under the field. */
  children: ReactNode;
};

/** A place to type and then to choose. */
export function BirthplaceField({ label, error, children, ...inputProps }: BirthplaceFieldProps) {
  const status = { error, touched: Boolean(error), value: inputProps.value };
  return (
    <View style={{ alignSelf: 'stretch' }}>
      <Typography.Text text={label} family="MUKTA_REGULAR" weight="H4" />
      <FieldWrapper>
        <FieldTextInput
          {...inputProps}
          {...status}
          aria-label={label}
          withLabel={false}
          autoCapitalize="words"
          autoCorrect={false}
          returnKeyType="next"
        />
        {/* Its line is always there: the error comes before the release of the mouse, and would move the rows. */}
        <FieldLegend {...status} staticBottom />
      </FieldWrapper>
      <View style={{ pointerEvents: useIsHeld() ? 'none' : 'auto' }}>{children}</View>
    </View>
  );
}

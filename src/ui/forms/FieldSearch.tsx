/*
 * Draws a controlled search line: an input, an optional cancel button beside it and a legend
 * below. The text lives with the caller, and both typing and the cross go through `onChange`. The
 * error status goes to input and legend alike, so the two agree on when to show it.
 */
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Cross } from '@/ui/icons/Cross';
import { Search } from '@/ui/icons/Search';
import { EnumFieldTextTheme } from './EnumFieldTextTheme';
import { FieldLegend } from './FieldLegend';
import { FieldTextInput } from './FieldTextInput';
import { FieldWrapper } from './FieldWrapper';
import type { FieldStatus } from './useFieldContext';

type FieldSearchProps = FieldStatus & {
  value?: string;
  onChange: (text: string) => void;
  /**
   * Also the name that screen readers get, as no label stands in the wrapper. Only a missing one
   * falls back to the translated default; an empty string stays empty.
   */
  placeholder?: string;
  hasCancelButton?: boolean;
  /**
   * Pressing cancel calls only this. The text stays until the caller changes `value`.
   */
  onPressCancelButton?: () => void;
};

/**
 * The element at the right depends on `value`: a magnifier while it is empty, else a cross that
 * reports ''. The legend gets neither help nor counter, so it shows nothing but an error, and that
 * only while the field isn't focused.
 */
export function FieldSearch({
  value = '',
  onChange,
  placeholder,
  hasCancelButton = false,
  onPressCancelButton,
  ...status
}: FieldSearchProps) {
  const { t } = useTranslation();
  return (
    <FieldWrapper>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <View style={{ flex: 1 }}>
          <FieldTextInput
            {...status}
            value={value}
            onChangeText={onChange}
            placeholder={placeholder ?? `${t('common.search')}...`}
            withLabel={false}
            theme={EnumFieldTextTheme.small}
            autoCapitalize="words"
            returnKeyType="search"
            enablesReturnKeyAutomatically
            rightElement={({ color }) =>
              value ? (
                <Buttons.Icon
                  icon={<Cross size={18} color={THEME.info[800]} />}
                  label={t('common.delete')}
                  onPress={() => onChange('')}
                />
              ) : (
                <Search size={18} color={color} />
              )
            }
          />
        </View>
        {hasCancelButton && (
          <Buttons.Ternary
            label={t('common.cancel')}
            onPress={onPressCancelButton}
            withoutSpacing
            style={{ marginLeft: 20 }}
          />
        )}
      </View>
      <FieldLegend {...status} value={value} />
    </FieldWrapper>
  );
}

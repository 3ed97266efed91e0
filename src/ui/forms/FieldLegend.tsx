import { useEffect } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Text } from '@/design-system/components/typography/Text';
import { screenReader } from '@/platform/screen-reader';
import { type FieldStatus, useFieldContext } from './useFieldContext';

const FONT = { family: 'MUKTA_REGULAR', weight: 'H6' } as const;

function ErrorText({ text, color }: { text: string; color: string }) {
  useEffect(() => screenReader.announce(text), [text]);
  return <Text text={text} {...FONT} color={color} role="alert" />;
}

type FieldLegendProps = FieldStatus & {
  value?: string | number | null;
  editable?: boolean;
  /** Keeps the room of the line while there is nothing to say, so that the form doesn't jump. */
  staticBottom?: boolean;
  /** Shows a counter. The input itself has to refuse longer texts. */
  maxLength?: number;
  helper?: string;
  testID?: string;
};

/** The line under a field: its error or else its help text, and the counter. */
export function FieldLegend({
  error,
  touched,
  value,
  editable = true,
  staticBottom = false,
  maxLength,
  helper,
  testID,
}: FieldLegendProps) {
  const { t } = useTranslation();
  const { labelColor, textColor, focused } = useFieldContext({ error, touched, disabled: !editable });
  const shownError = touched ? error : undefined;
  const isEmpty = !helper && !maxLength && (!shownError || focused);
  if (isEmpty && !staticBottom) return null;

  const length = String(value ?? '').length;
  return (
    <View
      style={{
        alignSelf: 'stretch',
        flexDirection: 'row',
        justifyContent: 'space-between',
        minHeight: scaleUsingHeight(20),
        paddingLeft: scaleUsingWidth(14),
        paddingRight: scaleUsingWidth(6),
      }}
    >
      {!isEmpty && (
        <View testID={testID} style={{ flexShrink: 1 }}>
          {maxLength && length === maxLength ? (
            <Text text={t('common.maxLengthReached')} {...FONT} color={textColor} />
          ) : null}
          {shownError ? <ErrorText text={shownError} color={labelColor} /> : null}
          {!shownError && helper ? <Text text={helper} {...FONT} color={textColor} /> : null}
        </View>
      )}
      {maxLength ? <Text text={`${length} / ${maxLength}`} {...FONT} color={textColor} /> : null}
    </View>
  );
}

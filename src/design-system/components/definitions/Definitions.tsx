/*
 * Lists labelled values and remembers the label of the row copied last. A press stores that label
 * and hands the value to the copy hook; the row with the stored label is marked until a timer
 * clears it.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useCopyText } from '@/core/alerts/useCopyText';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { type Definition, DefinitionRow } from './DefinitionRow';

/**
 * In milliseconds.
 */
const MARK_DURATION = 2500;

type DefinitionsProps = {
  data: Definition[];
  style?: StyleProp<ViewStyle>;
  /** Draws a line above the first row and below the last too, not only between the rows. */
  borderTopBottom?: boolean;
};

/** Labels over their values, some of which a press copies. */
export function Definitions({ data, style, borderTopBottom = true }: DefinitionsProps) {
  const copyText = useCopyText();
  const [copiedLabel, setCopiedLabel] = useState<string>();
  const isMarked = copiedLabel !== undefined;
  useEffect(() => {
    if (!isMarked) return;
    const timer = setTimeout(() => setCopiedLabel(undefined), MARK_DURATION);
    // Runs on unmount too, so that no timer is left to set the state of a list that is gone.
    return () => clearTimeout(timer);
  }, [isMarked]);

  return (
    <View style={[{ paddingHorizontal: scaleUsingWidth(16), paddingVertical: scaleUsingHeight(16) }, style]}>
      {data.map(({ withCopyButton, ...definition }, index) => {
        const { label, value } = definition;
        // `String` comes first because a value may be a number, which has no `replace`. The row
        // still shows its spaces: "FR76 3000" is copied as "FR763000".
        const copyValue = () => {
          setCopiedLabel(label);
          copyText(String(value).replace(/\s/g, ''));
        };
        // Each row draws the line above it and only the last one the line below, so neighbours
        // don't double theirs. With three rows and `borderTopBottom` false, the top widths are 0,
        // 1, 1 and the bottom ones all 0.
        return (
          <DefinitionRow
            {...definition}
            key={label}
            onCopy={withCopyButton ? copyValue : undefined}
            isCopied={copiedLabel === label}
            style={{
              borderTopWidth: borderTopBottom || index > 0 ? 1 : 0,
              borderBottomWidth: borderTopBottom && index === data.length - 1 ? 1 : 0,
            }}
          />
        );
      })}
    </View>
  );
}

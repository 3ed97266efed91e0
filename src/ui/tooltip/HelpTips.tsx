/*
 * Shows a question mark that opens a bordered box of text through Tooltip. The settings for the
 * box's place go on to Tooltip unchanged, while the text is wrapped in a component of its own, so
 * that its mounting can trigger the spoken announcement.
 */
import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Text } from '@/design-system/components/typography/Text';
import { screenReader } from '@/platform/screen-reader';
import { QuestionCircle } from '@/ui/icons/QuestionCircle';
import type { TooltipPlace } from './getTooltipStyle';
import { Tooltip } from './Tooltip';

function HelpText({ text }: { text: string }) {
  // Tooltip mounts its content only while the box is open, so this runs at each opening, and again
  // if the text changes meanwhile. React takes what the arrow returns as the effect's cleanup.
  useEffect(() => screenReader.announce(text), [text]);
  return (
    <Text
      text={text}
      role="alert"
      family="MUKTA_MEDIUM"
      weight="H4"
      style={{ lineHeight: scaleUsingWidth(22) }}
    />
  );
}

type HelpTipsProps = TooltipPlace & {
  text: string;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
};

/** A question mark that explains something when it is pressed. */
export function HelpTips({ text, style, ...place }: HelpTipsProps) {
  const { t } = useTranslation();
  return (
    <Tooltip
      {...place}
      label={t('common.learnMore')}
      content={
        <View
          style={[
            {
              padding: scaleUsingWidth(16),
              borderWidth: 1,
              borderRadius: 4,
              borderColor: THEME.primary.default,
              backgroundColor: THEME.primary[90],
            },
            style,
          ]}
        >
          <HelpText text={text} />
        </View>
      }
    >
      <QuestionCircle color={THEME.primary.default} />
    </Tooltip>
  );
}

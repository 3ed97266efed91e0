/*
 * Gives the steps of the rating prompt a common layout: picture, title and lines in a part that
 * scrolls, with the buttons below it so that they stay in view on a small screen. Each step
 * supplies its own texts and buttons and passes on the onFocus it got from the step navigator.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/**
 * Picking onFocus from the step's own props keeps the two types in agreement when the navigator's
 * type changes.
 */
type ReviewPageProps = Pick<StepPageProps, 'onFocus'> & {
  picture: ReactElement;
  title: string;
  /**
   * Each text is also its React key, so the lines of one page must differ from each other.
   */
  lines: string[];
  stars?: string;
  /** The buttons. */
  children: ReactElement | ReactElement[];
};

/** One page of the rating prompt. */
export function ReviewPage({ onFocus, picture, title, lines, stars, children }: ReviewPageProps) {
  // Runs on focus, and again whenever the function itself changes while the page is focused, so
  // callers should pass a stable one.
  useFocusEffect(onFocus);
  return (
    <View style={{ flex: 1 }}>
      <ModalScrollView
        containerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          gap: scaleUsingHeight(8),
          paddingTop: scaleUsingHeight(44),
          paddingHorizontal: scaleUsingWidth(24),
        }}
      >
        {picture}
        <Typography.Text
          text={title}
          role="heading"
          family="MUKTA_BOLD"
          weight="H3"
          centered
          style={{ lineHeight: scaleUsingWidth(32), marginTop: scaleUsingHeight(12) }}
        />
        {lines.map((line) => (
          <Typography.Text
            key={line}
            text={line}
            family="MUKTA_REGULAR"
            weight="H4"
            color={THEME.info[500]}
            centered
          />
        ))}
        {stars && <Typography.Text text={stars} weight="H3" color={THEME.warning.default} centered />}
      </ModalScrollView>
      <View style={{ paddingVertical: 16, gap: 12 }}>{children}</View>
    </View>
  );
}

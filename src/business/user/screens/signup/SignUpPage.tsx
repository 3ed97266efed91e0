/*
 * Lays out the content of a step in a keyboard-aware scroll view: an optional centred picture, the
 * heading, then the children, with the same gap between them. The gap and the vertical paddings
 * scale with the height, the horizontal padding with the width.
 */
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { PageHeading } from '@/ui/pages/PageHeading';

type SignUpPageProps = {
  /** Above the title. */
  picture?: ReactElement;
  title: string;
  titleTestID?: string;
  testID?: string;
  children: ReactNode;
};

/** What one step of the sign-up shows below the header. */
export function SignUpPage({ picture, title, titleTestID, testID, children }: SignUpPageProps) {
  // Added to the padding of the content and not to the view around it, so the last button can
  // scroll clear of the inset.
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAwareScrollViewWrapper
      testID={testID}
      contentContainerStyle={{
        gap: scaleUsingHeight(16),
        paddingTop: scaleUsingHeight(8),
        paddingBottom: scaleUsingHeight(16) + bottom,
        paddingHorizontal: scaleUsingWidth(16),
      }}
    >
      {picture && <View style={{ alignItems: 'center' }}>{picture}</View>}
      <PageHeading text={title} testID={titleTestID} />
      {children}
    </KeyboardAwareScrollViewWrapper>
  );
}

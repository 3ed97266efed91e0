import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';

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
      <Typography.Text
        text={title}
        testID={titleTestID}
        role="heading"
        family="MUKTA_BOLD"
        weight="H3"
        centered
        style={{ lineHeight: scaleUsingWidth(30) }}
      />
      {children}
    </KeyboardAwareScrollViewWrapper>
  );
}

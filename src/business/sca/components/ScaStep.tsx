import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { PageHeading } from '@/ui/pages/PageHeading';

type ScaStepProps = {
  picture: ReactElement;
  title: string;
  titleColor?: string;
  text: string | ReactElement;
  /** Shows the text as the reason of a refusal. */
  hasError?: boolean;
  children?: ReactNode;
  /** The buttons, at the bottom of the card. */
  footer?: ReactNode;
};

/** A step that explains one thing, and asks for one. What is higher than the card scrolls. */
export function ScaStep({ picture, title, titleColor, text, hasError, children, footer }: ScaStepProps) {
  return (
    <KeyboardAwareScrollViewWrapper
      contentContainerStyle={{
        alignItems: 'center',
        gap: scaleUsingHeight(14),
        padding: scaleUsingWidth(20),
        paddingTop: scaleUsingHeight(8),
      }}
    >
      {picture}
      <PageHeading text={title} color={titleColor} />
      {typeof text === 'string' ? (
        <Typography.Text
          text={text}
          family="MUKTA_REGULAR"
          weight="H4"
          color={hasError ? THEME.danger.default : THEME.info[500]}
          centered
        />
      ) : (
        text
      )}
      {children}
      {footer && (
        <View
          style={{
            flexGrow: 1,
            alignSelf: 'stretch',
            justifyContent: 'flex-end',
            gap: scaleUsingHeight(12),
          }}
        >
          {footer}
        </View>
      )}
    </KeyboardAwareScrollViewWrapper>
  );
}

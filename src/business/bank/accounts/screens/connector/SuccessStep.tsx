/*
 * Lays out what both success screens share: a picture, a title and a text centred in the space
 * that is left, above one button at the bottom. It keeps no state; the caller supplies the wording
 * and what a press does.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { SafeAreaContainer } from '@/ui/containers/SafeAreaContainer';

type SuccessStepProps = {
  /**
   * May be empty, as for a new account without a logo; the title and text then stay centred by
   * themselves.
   */
  picture: ReactNode;
  title: string;
  text: string;
  button: { label: string; onPress: () => void };
};

/** The last step of the connector. */
export function SuccessStep({ picture, title, text, button }: SuccessStepProps) {
  return (
    <SafeAreaContainer noPaddingTop style={{ flex: 1 }}>
      <View
        style={{
          flex: 1,
          alignItems: 'center',
          justifyContent: 'center',
          gap: scaleUsingHeight(16),
          paddingHorizontal: scaleUsingWidth(24),
        }}
      >
        {picture}
        <Typography.Text text={title} role="heading" family="MONTSERRAT_BOLD" weight="H4" centered />
        <Typography.Text
          text={text}
          family="MUKTA_REGULAR"
          weight="H4"
          color={THEME.info[500]}
          centered
          style={{ lineHeight: scaleUsingWidth(22) }}
        />
      </View>
      <Buttons.Primary {...button} />
    </SafeAreaContainer>
  );
}

/*
 * Lays out the card that the single notes of a transaction share, and exports its measures and
 * style for the skeleton and the switch, so that these line up with it. Whether something is noted
 * decides the colour and whether the children are shown; whether there is an onPress decides if
 * the card as a whole reacts.
 */
import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { RightArrow } from '@/ui/icons/RightArrow';
import { CARD_SHADOW } from '@/ui/list/WhiteRoundedContainer';

export const CTA_HEIGHT = scaleUsingWidth(68);
export const CTA_SPACE = scaleUsingHeight(8);

/**
 * The height is a minimum, so a card grows with its children, such as two lines of a note.
 */
export const CTA_CARD: ViewStyle = {
  minHeight: CTA_HEIGHT,
  flexDirection: 'row',
  alignItems: 'center',
  gap: scaleUsingWidth(12),
  marginBottom: CTA_SPACE,
  paddingVertical: scaleUsingWidth(12),
  paddingHorizontal: scaleUsingWidth(16),
  borderRadius: 8,
  borderWidth: 1,
  borderColor: THEME.info[100],
  backgroundColor: THEME.white,
  boxShadow: CARD_SHADOW,
};

type TransactionCtaProps = {
  icon?: ReactElement;
  title: string;
  /** Whether something is noted. An empty card invites in colour, and has no content. */
  enabled: boolean;
  rightArrow?: boolean;
  /** Without it, only what the card holds can be pressed. */
  onPress?: () => void;
  children?: ReactNode;
};

/** One thing that is noted on a transaction, or could be. */
export function TransactionCta({
  icon,
  title,
  enabled,
  rightArrow = true,
  onPress,
  children,
}: TransactionCtaProps) {
  // Built once for both variants below, so that they differ in nothing but the wrapper.
  const content = (
    <>
      {icon}
      <View style={{ flex: 1 }}>
        <Typography.Text
          text={title}
          family="MUKTA_BOLD"
          weight="H4"
          color={enabled ? THEME.info[800] : THEME.primary.default}
        />
        {enabled && children}
      </View>
      {rightArrow && <RightArrow color={enabled ? THEME.info[800] : THEME.primary.default} />}
    </>
  );
  // A plain View leaves the touches to the children, as the receipt needs with its separate
  // buttons for opening and deleting.
  if (!onPress) return <View style={CTA_CARD}>{content}</View>;
  return (
    <TouchableScale onPress={onPress} style={CTA_CARD}>
      {content}
    </TouchableScale>
  );
}

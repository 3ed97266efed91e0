/*
 * Draws the top row of a notification card: an image, a label in capitals and, in one of two
 * layouts, a small logo at the end. The caller's text and icon come before those that follow from
 * the category.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import type { EnumInAppNotificationCategory } from '@/business/notifications/inAppNotificationsConstants';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Bank } from '@/ui/icons/Bank';
import type { IconProps } from '@/ui/icons/IconSvg';
import { Parameters } from '@/ui/icons/Parameters';
import { BackgroundIcon } from '@/ui/list/BackgroundIcon';

/**
 * Has to hold an icon for every category, as the header looks it up without a fallback.
 */
const CATEGORY_ICONS = { bank: Bank, bankable: Bank, auth0: Parameters, kyc: Parameters };

type NotificationHeaderProps = {
  /**
   * Gives the default icon and, when there is no text, the translated name.
   */
  category: EnumInAppNotificationCategory;
  /** Takes the place of the category's name. */
  text?: string;
  /** The product's logo stands at the end, behind an icon; otherwise it comes first, without one. */
  withBankLogo?: boolean;
  /**
   * Has an effect only together with withBankLogo, since the other layout draws no icon.
   */
  customIcon?: ComponentType<IconProps>;
  /**
   * The default colour stands in for undefined alone, which is what a block without a badge colour
   * passes.
   */
  colorIcon?: string;
};

/**
 * With withBankLogo the icon leads and a badge of size 25 closes the row; without it a badge of
 * size 34 leads and nothing follows. The label takes the remaining width, which pushes the closing
 * badge to the edge.
 */
export function NotificationHeader({
  category,
  text,
  withBankLogo = false,
  customIcon,
  colorIcon = THEME.success.default,
}: NotificationHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(12) }}>
      {withBankLogo ? (
        <BackgroundIcon icon={customIcon ?? CATEGORY_ICONS[category]} colorIcon={colorIcon} />
      ) : (
        <AccountBadge size={scaleUsingWidth(34)} />
      )}
      <Typography.Text
        text={(text ?? t(`notifications.category.${category}`)).toUpperCase()}
        family="MONTSERRAT_SEMIBOLD"
        weight="H6"
        color={THEME.info[400]}
        style={{ flex: 1 }}
      />
      {withBankLogo && <AccountBadge size={scaleUsingWidth(25)} />}
    </View>
  );
}

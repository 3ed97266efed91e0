/*
 * Shows the amount and the name of the main account over a background of its own, and lets them
 * follow the scrolling. `useBalanceAccount` supplies the account and tells when a placeholder is
 * due. `useBalanceAnimation` takes `scrollY`, which the scrolling page writes, and the measured
 * layouts of the whole, the amount and the subtitle; it gives back a style for the background, the
 * amount and the subtitle.
 */
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { selectIsAccountUnderInvest } from '@/business/bank/accounts/accountsSelectors';
import { useBalanceAccount } from '@/business/home/hooks/useBalanceAccount';
import { useBalanceAnimation } from '@/business/home/hooks/useBalanceAnimation';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { TAB_SCREEN_BACKGROUND_COLOR } from '@/ui/headers/NavBarSmall';
import { Skeleton } from '@/ui/skeleton/Skeleton';

/**
 * Square corners on Android, 16 elsewhere.
 */
const BOTTOM_RADIUS = Platform.OS === 'android' ? 0 : 16;
/** The figures and their placeholder both fit: what stands below stays in its place. */
const AMOUNT_HEIGHT = scaleUsingWidth(60);

/** The balance of the main account, above the page that scrolls by `scrollY`. */
export function InternalBalance({ scrollY }: { scrollY: SharedValue<number> }) {
  const { t } = useTranslation();
  const { account, isLoading } = useBalanceAccount();
  const isUnderInvest = useSelector(selectIsAccountUnderInvest(false));
  const animation = useBalanceAnimation(scrollY);
  // Stands after the hooks, since React needs the same hooks in the same order on each render.
  // Without an account nothing is drawn, so no layout is reported either.
  if (!account) return null;

  // The `zIndex` puts the shadow over the page below. The background comes first, so that the
  // amount and the name are painted on top of it. Placeholder and figures report to the same
  // `setAmountLayout`: the measure stays right when one replaces the other. A balance that is null
  // or undefined is shown as 0.
  return (
    <View
      onLayout={animation.setLayout}
      style={{
        zIndex: 1,
        alignSelf: 'stretch',
        alignItems: 'center',
        paddingHorizontal: scaleUsingWidth(16),
        paddingBottom: scaleUsingWidth(12),
      }}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {
            borderBottomLeftRadius: BOTTOM_RADIUS,
            borderBottomRightRadius: BOTTOM_RADIUS,
            backgroundColor: TAB_SCREEN_BACKGROUND_COLOR,
            boxShadow: `0px 6px 8px ${colorWithOpacity(THEME.info[500], 0.12)}`,
          },
          animation.bgOverlayStyle,
        ]}
      />
      <Animated.View style={[{ minHeight: AMOUNT_HEIGHT, justifyContent: 'center' }, animation.amountStyle]}>
        {isLoading ? (
          <Skeleton.Balance
            onLayout={animation.setAmountLayout}
            style={{ width: 'auto', paddingVertical: 0 }}
          />
        ) : (
          <Typography.Amount
            onLayout={animation.setAmountLayout}
            value={account.balance ?? 0}
            large
            isUnderInvest={isUnderInvest}
          />
        )}
      </Animated.View>
      <Animated.View
        onLayout={animation.setSubtitleLayout}
        style={[{ maxWidth: '100%' }, animation.subtitleStyle]}
      >
        <Typography.Text
          numberOfLines={1}
          weight="H4"
          text={
            <>
              <Typography.Text
                text={t('screens.noPaidAccount.balanceForAccount')}
                family="MUKTA_REGULAR"
                weight="H4"
              />
              <Typography.Text text={account.name ?? ''} family="MUKTA_BOLD" weight="H4" />
            </>
          }
        />
      </Animated.View>
    </View>
  );
}

/*
 * Confirms that access to a bank was renewed and offers a single button that shows the account
 * named in the route.
 */
import { useRoute } from '@react-navigation/native';
import type { ScreenProps } from '@/app/routes/records';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { ImageInCircle } from '@/ui/containers/ImageInCircle';
import { Validated } from '@/ui/pictures/Validated';
import { SuccessStep } from './SuccessStep';
import { useShowAccount } from './useShowAccount';

/** The credentials of a bank have been renewed. */
export function AccountResyncSucceedScreen() {
  const { id, logo } = useRoute<ScreenProps<'AGGREGATED_ACCOUNT_RESYNC_SUCCEED'>['route']>().params;
  const { t } = useTranslation();
  const showAccount = useShowAccount();
  // With a logo the tick is laid over its circle, 16 beyond the left edge and 12 below the bottom;
  // without one the tick stands alone, so this step has a picture either way.
  return (
    <SuccessStep
      picture={
        logo ? (
          <ImageInCircle imageProps={{ source: { uri: logo } }} innerCircleColor={THEME.primary[100]}>
            <Validated size={48} style={{ position: 'absolute', left: -16, bottom: -12 }} />
          </ImageInCircle>
        ) : (
          <Validated />
        )
      }
      title={t('screens.addAggregatedAccount.accountResyncSucceed.title')}
      text={t('screens.addAggregatedAccount.accountResyncSucceed.info')}
      button={{
        label: t('screens.addAggregatedAccount.accountResyncSucceed.button'),
        onPress: () => showAccount(id),
      }}
    />
  );
}

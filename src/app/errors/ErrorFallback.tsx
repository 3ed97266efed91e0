/*
 * Fills the screen with a centred picture, a heading and a body text, which ErrorBoundary shows in
 * place of its children after an error. It takes no props and holds no state. Sizes, colours and
 * texts come from plain imports instead of hooks, which is what lets it render when the providers
 * are gone.
 */
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { t } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { BrokenPhone } from '@/ui/pictures/BrokenPhone';

/** Stands outside every provider: nothing here may read the store, the safe area or the navigation. */
export function ErrorFallback() {
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        paddingHorizontal: scaleUsingWidth(30),
        backgroundColor: THEME.white,
      }}
    >
      <BrokenPhone />
      <Typography.Text
        text={t('errors.boundary.title')}
        role="heading"
        family="MUKTA_BOLD"
        weight="H3"
        centered
        style={{ margin: scaleUsingHeight(10) }}
      />
      <Typography.Text
        text={t('errors.boundary.body')}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[400]}
        centered
        style={{ marginTop: scaleUsingHeight(10), letterSpacing: 0.4 }}
      />
    </View>
  );
}

/*
 * Shows a notice between the choice of a bank and the connector, with two ways on. The button goes
 * to the connector and gives up this page, while the link in the last line opens further
 * information and keeps it. No choice is passed along: the connector is told only the type of
 * widget.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { SafeAreaContainer } from '@/ui/containers/SafeAreaContainer';
import { LockPad } from '@/ui/icons/LockPad';
import { PlugOut } from '@/ui/pictures/PlugOut';

/** Tells whose page comes next: the customer is about to type a bank's password there. */
export function QuennelDisclaimerScreen() {
  const { t } = useTranslation();
  const { navigate, replace } = useNavigation<Navigation>();
  // `replace` puts the connector in the place of the current route instead of on top of it, so
  // going back from there doesn't lead to this notice again.
  const openConnector = () =>
    replace('MODAL_ADD_AGGREGATED_ACCOUNT', {
      screen: 'AGGREGATED_WIDGET',
      params: { type: EnumWidgetType.AddConnection },
    });

  // The upper part takes all free room with `flex: 1`, which keeps the button and the security
  // line at the bottom. The two texts of that line are drawn as one, hence the blank at the end of
  // the first.
  return (
    <SafeAreaContainer noPaddingTop style={{ flex: 1, paddingHorizontal: scaleUsingWidth(16) }}>
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleUsingHeight(32) }}>
        <PlugOut />
        <Typography.Text
          text={t('screens.addAggregatedAccount.quennelDisclaimer.info')}
          family="MUKTA_REGULAR"
          weight="H4"
          centered
          style={{ lineHeight: scaleUsingWidth(22) }}
        />
      </View>
      <Buttons.Primary label={t('common.continue')} withoutSpacing onPress={openConnector} />
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: scaleUsingWidth(8),
          paddingBottom: scaleUsingHeight(16),
        }}
      >
        <LockPad size={28} color={THEME.info[400]} />
        <Typography.MixedText
          weight="H5"
          textFamily="MUKTA_REGULAR"
          textArray={[
            {
              key: 'security',
              text: `${t('screens.addAggregatedAccount.quennelDisclaimer.security')} `,
              color: THEME.info[500],
            },
            {
              key: 'more',
              text: t('screens.addAggregatedAccount.quennelDisclaimer.more'),
              textFamily: 'MUKTA_BOLD',
              color: THEME.primary.default,
              // `navigate` rather than `replace`: the customer comes back from the information to
              // this page and can still continue.
              onPress: () => navigate('MODAL_QUENNEL_INFORMATIONS'),
            },
          ]}
          style={{ flex: 1, lineHeight: scaleUsingWidth(18) }}
        />
      </View>
    </SafeAreaContainer>
  );
}

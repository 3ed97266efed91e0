/*
 * Draws a warning box whose text ends in a link to the modal that explains the new connection. It
 * takes no props and does not check whether it is needed: the parent decides that by rendering it
 * or not.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

/** Some bank has to be reconnected on its new, safer way. */
export function NewChannelBanner() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // Both pieces belong to one text, so the space at the end of the first keeps them apart.
  return (
    <View
      style={{
        alignSelf: 'stretch',
        marginHorizontal: 16,
        padding: scaleUsingWidth(12),
        borderRadius: 10,
        backgroundColor: THEME.danger[90],
      }}
    >
      <Typography.MixedText
        weight="H5"
        textArray={[
          {
            key: 'text',
            text: `${t('screens.addAggregatedAccount.newChannelAvailable.moreDetails')} `,
            textFamily: 'MUKTA_BOLD',
            color: THEME.warning.default,
          },
          {
            key: 'action',
            text: t('common.learnMore'),
            textFamily: 'MUKTA_REGULAR',
            color: THEME.warning.default,
            // The first piece has no handler, so only these words lead to the explanation.
            onPress: () => navigate('MODAL_NEW_CHANNEL_AVAILABLE_INFO'),
          },
        ]}
      />
    </View>
  );
}

/*
 * Shows a list of labelled values on a scrollable page, followed by a note and a button that opens
 * the support modal. The caller prepares the data, whose labels must be unique because
 * Informations uses them as keys. With an empty list the note and the button remain.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { type Information, Informations } from '@/business/settings/components/Informations';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { WhitePage } from '@/ui/pages/WhitePage';

/** What is known of the user or the company. Only the support team can correct it. */
export function InformationsPage({ data }: { data: Information[] }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // With little data, flexGrow stretches the content to the full height and space-between pushes
  // the support block to the foot. With much data the content grows beyond the screen and scrolls.
  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      contentContainerStyle={{
        flexGrow: 1,
        alignItems: 'stretch',
        justifyContent: 'space-between',
        paddingBottom: scaleUsingHeight(30),
      }}
    >
      <Informations data={data} style={{ marginHorizontal: scaleUsingWidth(20) }} />
      <View style={{ gap: scaleUsingHeight(12) }}>
        <Typography.Text
          text={t('screens.profile.links.personalInformations.error')}
          family="MUKTA_LIGHT"
          weight="H4"
          centered
          style={{ marginHorizontal: scaleUsingWidth(16) }}
        />
        <Buttons.Secondary
          label={t('common.contactSupport')}
          onPress={() => navigate('MODAL_CONTACT_SUPPORT')}
        />
      </View>
    </WhitePage>
  );
}

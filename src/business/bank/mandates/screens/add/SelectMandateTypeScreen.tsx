import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyPointsList } from '@/ui/block/KeyPointsList';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { PageHeading } from '@/ui/pages/PageHeading';
import { ExportSuccess } from '@/ui/pictures/ExportSuccess';

export function SelectMandateTypeScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  return (
    <>
      <ModalScrollView
        containerStyle={{ alignItems: 'center', gap: scaleUsingHeight(10), padding: scaleUsingWidth(20) }}
      >
        <ExportSuccess size={120} />
        <PageHeading text={t('mandates.addMandate.isB2bMandate')} />
        <Typography.Text
          text={t('mandates.addMandate.description')}
          family="MUKTA_REGULAR"
          weight="H4"
          centered
        />
        <KeyPointsList
          keyPoints={[
            t('mandates.addMandate.mentions.interentreprise'),
            t('mandates.addMandate.mentions.b2b'),
          ]}
          style={{ marginVertical: 0 }}
        />
        <Typography.Text
          text={t('mandates.addMandate.info')}
          family="MUKTA_REGULAR"
          weight="H5"
          color={THEME.info[400]}
          centered
        />
      </ModalScrollView>
      <View
        style={{
          flexDirection: 'row',
          gap: scaleUsingWidth(12),
          padding: scaleUsingWidth(16),
          borderTopWidth: 1,
          borderColor: THEME.info[100],
        }}
      >
        <Buttons.Secondary
          label={t('common.no')}
          withoutSpacing
          style={{ flex: 1 }}
          onPress={() => navigate('MANDATE_ADD_CORE')}
        />
        <Buttons.Primary
          label={t('common.yes')}
          withoutSpacing
          noMargin
          style={{ flex: 1 }}
          onPress={() => navigate('MANDATE_ADD_B2B')}
        />
      </View>
    </>
  );
}

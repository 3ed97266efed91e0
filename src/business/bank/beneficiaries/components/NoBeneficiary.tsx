import { ScrollView, View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Plus } from '@/ui/icons/Plus';
import { AddBeneficiary } from '@/ui/pictures/AddBeneficiary';

export function NoBeneficiary({ onAddBeneficiary }: { onAddBeneficiary: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={{ flex: 1, padding: scaleUsingWidth(16) }}>
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          gap: scaleUsingHeight(16),
        }}
      >
        <AddBeneficiary />
        <Typography.Text
          text={t('screens.transfer.noBeneficiary.title')}
          role="heading"
          family="MUKTA_BOLD"
          weight="H3"
          centered
        />
        <Typography.Text
          text={t('screens.transfer.noBeneficiary.desc')}
          family="MUKTA_REGULAR"
          weight="H4"
          centered
        />
      </ScrollView>
      <Buttons.Primary
        label={t('screens.transfer.noBeneficiary.button')}
        icon={Plus}
        withoutSpacing
        noMargin
        onPress={onAddBeneficiary}
      />
    </View>
  );
}

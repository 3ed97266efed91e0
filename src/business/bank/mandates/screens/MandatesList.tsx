import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import type { Mandate, MandatesByStatus } from '@/business/bank/mandates/mandatesTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { List } from '@/ui/list/List';
import { PageHeading } from '@/ui/pages/PageHeading';
import { MoneyTransfer } from '@/ui/pictures/MoneyTransfer';
import { ListItemMandate } from './ListItemMandate';

type MandatesListProps = { mandates: Mandate[]; tab: keyof MandatesByStatus };

/** The mandates of one tab. */
export function MandatesList({ mandates, tab }: MandatesListProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();

  if (mandates.length === 0) {
    return (
      <View style={{ alignItems: 'center', gap: scaleUsingHeight(8), padding: scaleUsingWidth(16) }}>
        <MoneyTransfer />
        <PageHeading text={t('mandates.empty.title')} />
        <Typography.Text
          text={t('mandates.empty.desc')}
          family="MUKTA_REGULAR"
          weight="H4"
          color={THEME.info[500]}
          centered
        />
      </View>
    );
  }
  return (
    <List.ListItemsContainer radius={16} shadowed withDefaultPadding={false}>
      <List.ListItems
        scrollEnabled={false}
        data={mandates.map((mandate) => ({
          id: mandate.mandateId,
          component: ListItemMandate,
          label: mandate.creditorName,
          status: mandate.status,
          onPress: () => navigate('MODAL_MANDATE_DETAILS', { mandate, tab }),
        }))}
      />
    </List.ListItemsContainer>
  );
}

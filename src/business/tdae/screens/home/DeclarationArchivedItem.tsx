/*
 * Shows one archived record as a row: its period and translated status on the left, a mark on the
 * right. Whether the declaration is completed decides both the colour and the mark, and a press
 * opens the details with the whole record as route parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { TDAERecordStatus } from '@/business/tdae/tdaeConstants';
import { formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import { getStatusTranslation, isDeclarationCompleted } from '@/business/tdae/tdaeRecordStatus';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import { CrossRounded } from '@/ui/icons/CrossRounded';
import { OkRounded } from '@/ui/icons/OkRounded';
import { RecordCard } from './RecordCard';

/** A past period, and what became of it. */
export function DeclarationArchivedItem({ tdaeRecord }: { tdaeRecord: TdaeRecord }) {
  const navigation = useNavigation<Navigation>();
  // This one flag drives the status text and the mark together, so the two can't disagree:
  // completed gives the success colour with OkRounded, anything else the info colour with
  // CrossRounded.
  const isCompleted = isDeclarationCompleted(tdaeRecord);
  const color = isCompleted ? THEME.success.default : THEME.info[400];
  // A record that was not declared has its card disabled, so its details can't be opened from
  // here. It still shows its period and status.
  return (
    <RecordCard
      disabled={tdaeRecord.status === TDAERecordStatus.NotDeclared}
      onPress={() => navigation.navigate('TDAE_DECLARATION_DETAILS', { tdaeRecord })}
      style={{ flexDirection: 'row', alignItems: 'center' }}
    >
      <View style={{ flex: 1 }}>
        <Typography.Text text={formatTdaePeriod(tdaeRecord).toUpperCase()} family="MUKTA_BOLD" weight="H4" />
        <Typography.Text
          text={getStatusTranslation(tdaeRecord)}
          family="MUKTA_REGULAR"
          weight="H5"
          color={color}
        />
      </View>
      {/* The marks of all rows stand on one axis, whatever their size. */}
      <View style={{ width: scaleUsingWidth(24), alignItems: 'center' }}>
        {isCompleted ? <OkRounded size={18} color={color} /> : <CrossRounded size={24} color={color} />}
      </View>
    </RecordCard>
  );
}

import { View } from 'react-native';
import { formatNumberWithTaxFree } from '@/business/tdae/formatNumberWithTaxFree';
import type { EnumTdaeAccountTypes } from '@/business/tdae/tdaeConstants';
import { tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import {
  type ChargeEstimate,
  TdaeDeclarationSummaryTotalEstimations,
} from './TdaeDeclarationSummaryTotalEstimations';

type TdaeDeclarationSummaryTotalProps = ChargeEstimate & {
  tdaeRecord: TdaeRecord;
  /** Counts only what was received there; without it, the whole declaration. */
  accountType?: EnumTdaeAccountTypes;
  /** The account at another bank, for that type. */
  accountId?: string;
  /** What the charges were made for, when the record has been corrected since. */
  declaredTurnover?: number;
};

/** The declared turnover, and the charges for it. */
export function TdaeDeclarationSummaryTotal({
  tdaeRecord,
  accountType,
  accountId,
  declaredTurnover,
  ...estimate
}: TdaeDeclarationSummaryTotalProps) {
  const { t } = useTranslation();
  const total = accountType
    ? tdaeDeclaration.getGlobalTurnoverByAccountType({ tdaeRecord, accountId, accountType })
    : (declaredTurnover ?? tdaeDeclaration.getGlobalTurnover(tdaeRecord));
  const look = { family: 'MUKTA_BOLD', weight: 'H4', color: THEME.primary.default } as const;

  return (
    <View>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 8 }}>
        <Typography.Text
          text={t('screens.services.urssaf.declaration.form.turnoverTotal')}
          {...look}
          style={{ flexShrink: 1 }}
        />
        <Typography.Text text={formatNumberWithTaxFree(total)} {...look} />
      </View>
      <TdaeDeclarationSummaryTotalEstimations {...estimate} />
    </View>
  );
}

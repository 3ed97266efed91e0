/*
 * Puts the label of the charges beside TdaeDeclarationSummaryEstimate, and adds the warning box
 * below when the last estimate failed. The error itself stops here: the children learn only that
 * there was one.
 */
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { TdaeDeclarationSummaryEstimate } from './TdaeDeclarationSummaryEstimate';
import { TdaeDeclarationSummaryEstimateError } from './TdaeDeclarationSummaryEstimateError';

export type ChargeEstimate = {
  /** In euros. */
  chargeEstimate: number;
  isLoading: boolean;
  /** Of the last estimate, if it failed. */
  error?: unknown;
  /**
   * Called by the reload button that takes the amount's place after an error.
   */
  fetchChargeEstimate?: () => void;
};

/** The charges, or how to get at them. */
export function TdaeDeclarationSummaryTotalEstimations({ error, ...estimate }: ChargeEstimate) {
  const { t } = useTranslation();
  // Reduces an error of unknown shape to a boolean, which both the button and the warning box
  // follow, so they appear and go together.
  const hasEstimateError = !!error;
  return (
    <>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: 8,
          marginTop: 8,
        }}
      >
        <Typography.Text
          text={t('screens.services.urssaf.declaration.form.costEstimate')}
          family="MUKTA_BOLD"
          weight="H4"
          color={THEME.info[700]}
          style={{ flexShrink: 1 }}
        />
        <TdaeDeclarationSummaryEstimate {...estimate} hasEstimateError={hasEstimateError} />
      </View>
      {hasEstimateError && <TdaeDeclarationSummaryEstimateError />}
    </>
  );
}

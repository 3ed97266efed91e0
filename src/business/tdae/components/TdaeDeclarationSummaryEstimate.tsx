/*
 * Fills the place of the charge amount with one of three things: a button to ask again, a loader,
 * or the amount in euros. It decides from its props alone and leaves the request to
 * fetchChargeEstimate.
 */
import { formatEuros } from '@/business/tdae/formatNumberWithTaxFree';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ButtonLoader } from '@/design-system/components/loaders/ButtonLoader';
import { Typography } from '@/design-system/components/typography/Typography';
import { Refresh } from '@/ui/icons/Refresh';
import type { ChargeEstimate } from './TdaeDeclarationSummaryTotalEstimations';

type TdaeDeclarationSummaryEstimateProps = Omit<ChargeEstimate, 'error'> & { hasEstimateError: boolean };

export function TdaeDeclarationSummaryEstimate({
  hasEstimateError,
  isLoading,
  chargeEstimate,
  fetchChargeEstimate,
}: TdaeDeclarationSummaryEstimateProps) {
  const { t } = useTranslation();
  // The error is tested before the loading state, so while hasEstimateError stays set the button
  // remains, even with isLoading true.
  if (hasEstimateError) {
    return (
      <Buttons.Ternary
        icon={Refresh}
        label={t('screens.services.urssaf.declaration.form.reloadEstimate')}
        withoutSpacing
        onPress={fetchChargeEstimate}
      />
    );
  }
  if (isLoading) return <ButtonLoader variant="tertiary" />;
  return (
    <Typography.Text
      text={formatEuros(chargeEstimate)}
      family="MUKTA_BOLD"
      weight="H4"
      color={THEME.info[700]}
    />
  );
}

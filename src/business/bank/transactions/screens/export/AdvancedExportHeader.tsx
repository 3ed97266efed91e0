/*
 * Draws the export's navigation bar with its title and a progress bar.
 */
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { ProgressBar } from '@/ui/pages/ProgressBar';

/** Before a kind of export is chosen. */
export const ADVANCED_EXPORT_DEFAULT_PROGRESS_BAR_PERCENT = 0.24;

/**
 * The percent is a share of 1, not of 100: the default 0.24 is about a quarter, and
 * AdvancedExportScreen passes 1 once a kind is chosen.
 */
export function AdvancedExportHeader({ percent = ADVANCED_EXPORT_DEFAULT_PROGRESS_BAR_PERCENT }) {
  const { t } = useTranslation();
  return (
    <NavBarLevel2 title={t('screens.bankExport.title')}>
      <ProgressBar
        percent={percent}
        label={t('common.progress')}
        style={{ marginTop: scaleUsingHeight(8) }}
      />
    </NavBarLevel2>
  );
}

/*
 * Explains in a warning box, with a bold title and a plain body, why no charges can be shown.
 */
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

/**
 * The const assertion keeps "H5" a literal type; as a plain string it might not fit the weight
 * that Typography.Text accepts.
 */
const LOOK = { weight: 'H5', color: THEME.warning[700] } as const;

export function TdaeDeclarationSummaryEstimateError() {
  const { t } = useTranslation();
  return (
    <View style={{ marginTop: 8, padding: 12, borderRadius: 8, backgroundColor: THEME.warning[90] }}>
      <Typography.Text
        text={t('screens.services.urssaf.declaration.form.cannotEstimateError.title')}
        family="MUKTA_BOLD"
        {...LOOK}
      />
      <Typography.Text
        text={t('screens.services.urssaf.declaration.form.cannotEstimateError.body')}
        family="MUKTA_REGULAR"
        {...LOOK}
      />
    </View>
  );
}

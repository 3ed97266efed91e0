/*
 * Tells that a search found nothing and repeats the search text in bold and in the primary colour,
 * as a piece of its own beside the translated sentence, so that the input is shown just as it was
 * handed in and is no part of the translation.
 */
import { View } from 'react-native';
import { Magnifier } from '@/business/bank/transactions/pictures/Magnifier';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

export function DocumentsToLinkNoResult({ input }: { input: string }) {
  const { t } = useTranslation();
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleUsingHeight(16) }}>
      <Magnifier />
      <Typography.MixedText
        weight="H4"
        textFamily="MUKTA_REGULAR"
        style={{ textAlign: 'center' }}
        textArray={[
          { key: 'text', text: t('screens.linkDocumentToTransaction.noResultsFound') },
          { key: 'input', text: input, color: THEME.primary.default, textFamily: 'MUKTA_BOLD' },
        ]}
      />
    </View>
  );
}

/*
 * Draws two centred lines: the given name as a heading, and a fixed label under it. The capitals
 * are a matter of style, so the name itself keeps its spelling. The colour passed in applies to
 * the heading, while the label has a tint of its own.
 */
import { View } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

/** The title of an account's details, with what it is below it. */
export function AccountName({ name, color }: { name?: string; color?: string }) {
  const { t } = useTranslation();
  return (
    <View style={{ gap: scaleUsingHeight(4) }}>
      <Typography.Text
        text={name}
        role="heading"
        family="MONTSERRAT_BLACK"
        weight="H4"
        color={color}
        centered
        style={{ textTransform: 'uppercase' }}
      />
      <Typography.Text
        text={t('screens.accountDetails.accountName')}
        family="MUKTA_REGULAR"
        weight="H6"
        color={THEME.info[500]}
        centered
        style={{ textTransform: 'uppercase' }}
      />
    </View>
  );
}

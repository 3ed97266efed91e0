/*
 * Puts a picture, a title with the period and a short text above the shared form. Its own props go
 * on to the form unchanged, with OTHERS as the account type. As no account id, estimate or memory
 * is given, the fields show no estimate and saving remembers nothing.
 */
import { View } from 'react-native';
import { BanksReceive } from '@/business/tdae/pictures/BanksReceive';
import { FunnelScrollView } from '@/business/tdae/screens/funnel/turnover/FunnelScrollView';
import { TdaeDeclarationForm } from '@/business/tdae/screens/funnel/turnover/TdaeDeclarationForm';
import { EnumTdaeAccountTypes } from '@/business/tdae/tdaeConstants';
import { formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import type { PagerProps } from '@/ui/pager/PagerContext';

const GROUP = 'screens.services.urssaf.declaration.form.otherAccount';

type TdaeDeclarationOtherAccountsProps = Pick<PagerProps, 'goToNextPage' | 'isInViewPort'> & {
  /**
   * Read here for the period in the title and, through the spread, the record that the form fills
   * in.
   */
  tdaeRecord: TdaeRecord;
};

/** Turnover that no account of ours has seen. */
export function TdaeDeclarationOtherAccounts(props: TdaeDeclarationOtherAccountsProps) {
  const { t } = useTranslation();
  // accountType stands after the spread, so it would win over one that came in with the props.
  return (
    <FunnelScrollView>
      <View style={{ alignItems: 'center', gap: scaleUsingHeight(12) }}>
        <BanksReceive />
        <Typography.Text
          text={`${t(`${GROUP}.title`)} ${formatTdaePeriod(props.tdaeRecord)}`}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
          centered
          style={{ lineHeight: scaleUsingWidth(24) }}
        />
        <Typography.Text
          text={t(`${GROUP}.text`)}
          family="MUKTA_REGULAR"
          weight="H4"
          color={THEME.info[400]}
          centered
        />
      </View>
      <TdaeDeclarationForm {...props} accountType={EnumTdaeAccountTypes.OTHERS} />
    </FunnelScrollView>
  );
}

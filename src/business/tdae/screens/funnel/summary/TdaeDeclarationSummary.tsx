/*
 * Lays out one record's period, its turnover by type and its total with the estimated charges,
 * above a button that goes back and one that posts. The record comes in as a prop and nothing is
 * edited here, so a wrong amount is corrected by going back to the first page. The post and the
 * charge estimate run in separate hooks, and the state of both decides whether the validate button
 * can be pressed.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TdaeDeclarationSummaryTotal } from '@/business/tdae/components/TdaeDeclarationSummaryTotal';
import { useBeginAnew } from '@/business/tdae/hooks/useBeginAnew';
import { useFetchTotalTdaeChargeEstimateInViewPort } from '@/business/tdae/hooks/useFetchTotalTdaeChargeEstimateInViewPort';
import { usePostTdaeDeclare } from '@/business/tdae/hooks/usePostTdaeDeclare';
import { UrssafHeader } from '@/business/tdae/pictures/UrssafHeader';
import { TurnoverDetails } from '@/business/tdae/screens/funnel/summary/TurnoverDetails';
import { EnumTdaeTurnoverTypes } from '@/business/tdae/tdaeConstants';
import { formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import type { PagerProps } from '@/ui/pager/PagerContext';

const GROUP = 'screens.services.urssaf.declaration';

/**
 * The pager gives goToPage for the way back and isInViewPort, which both the estimate and
 * useBeginAnew need to know.
 */
type TdaeDeclarationSummaryProps = Pick<PagerProps, 'goToPage' | 'isInViewPort'> & { tdaeRecord: TdaeRecord };

/** All that is going to be declared. */
export function TdaeDeclarationSummary({ tdaeRecord, goToPage, isInViewPort }: TdaeDeclarationSummaryProps) {
  const { t } = useTranslation();
  // Takes the same record that the rows below show. While the post runs, its flag disables the
  // modify button and puts the validate button into its loading state, so neither button starts
  // something else in the meantime.
  const { postDeclare, isLoadingPostDeclare } = usePostTdaeDeclare(tdaeRecord);
  // Unlike the form, this page also says whether a request of its own is running, here the post.
  useBeginAnew({ isInViewPort, isOrderRunning: isLoadingPostDeclare });
  // The total gets the estimate, its error and the function that fetches it. The validate button
  // is disabled while the estimate loads and as long as there is an error.
  const { fetchTotalChargeEstimate, chargeEstimate, isChargeEstimateLoading, error } =
    useFetchTotalTdaeChargeEstimateInViewPort({ tdaeRecord, isInViewPort });
  // Shared by the period and the introduction. Without "as const", 'H4' would widen to string and
  // lose its literal type when the object is spread into the texts.
  const grey = { family: 'MUKTA_REGULAR', weight: 'H4', color: THEME.info[400], centered: true } as const;

  // The rows follow the order of the enum's values. Index 0 gets the style false, which React
  // Native ignores, so lines stand only between rows: three types would have two lines.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(16) }}
    >
      <View style={{ alignItems: 'center' }}>
        <UrssafHeader />
        <Typography.Text
          text={t(`${GROUP}.declarationSummary.title`)}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
          centered
          style={{ marginTop: scaleUsingHeight(12) }}
        />
        <Typography.Text {...grey} text={formatTdaePeriod(tdaeRecord)} />
      </View>
      <Typography.Text {...grey} text={t(`${GROUP}.declarationSummary.content`)} />
      <WhiteRoundedContainer
        shadowed
        radius={16}
        withDefaultPadding={false}
        style={{ paddingHorizontal: scaleUsingWidth(16) }}
      >
        {Object.values(EnumTdaeTurnoverTypes).map((turnoverType, index) => (
          <View
            key={turnoverType}
            style={index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderColor: THEME.info[200] }}
          >
            <TurnoverDetails turnoverType={turnoverType} tdaeRecord={tdaeRecord} />
          </View>
        ))}
      </WhiteRoundedContainer>
      <WhiteRoundedContainer
        shadowed
        radius={16}
        withDefaultPadding={false}
        style={{ padding: scaleUsingWidth(16) }}
      >
        <TdaeDeclarationSummaryTotal
          tdaeRecord={tdaeRecord}
          isLoading={isChargeEstimateLoading}
          chargeEstimate={chargeEstimate}
          error={error}
          fetchChargeEstimate={fetchTotalChargeEstimate}
        />
      </WhiteRoundedContainer>
      <View style={{ gap: scaleUsingHeight(12) }}>
        <Buttons.Secondary
          label={t(`${GROUP}.form.modify`)}
          disabled={isLoadingPostDeclare}
          withoutSpacing
          onPress={() => goToPage(0)}
        />
        <Buttons.Primary
          label={t(`${GROUP}.form.validate`)}
          disabled={isChargeEstimateLoading || !!error}
          loading={isLoadingPostDeclare}
          withoutSpacing
          noMargin
          onPress={postDeclare}
        />
      </View>
    </ScrollView>
  );
}

/*
 * Presents the reasons for connecting a bank account and leads on to the choice of one. On
 * mounting, the screen dispatches a request for the providers of this onboarding, while the page
 * itself is drawn from translations and constants alone. The button opens the selection modal by
 * navigation and passes it no params, so the two are linked through the route and not through
 * props.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { fetchProviders } from '@/business/bank/accounts/aggregationActions';
import { EnumProviderFilters } from '@/business/bank/accounts/aggregationConstants';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Message } from '@/ui/block/Message';
import { Calculator } from '@/ui/icons/Calculator';
import { Camera } from '@/ui/icons/Camera';
import { Prelevement } from '@/ui/icons/Prelevement';
import { WhitePage } from '@/ui/pages/WhitePage';
import { PlugOut } from '@/ui/pictures/PlugOut';

/**
 * The position of an icon is also the number in its text key: `Camera` goes with `items.0`,
 * `Calculator` with `items.1` and `Prelevement` with `items.2`. Moving or adding an icon therefore
 * needs the same change in the translations. As the list never changes at run time, the index can
 * serve as React key too.
 */
const KEY_POINT_ICONS = [Camera, Calculator, Prelevement];

/** Asks a new customer of the management tools alone for the bank account that they work on. */
export function OnboardingAggregation() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const dispatch = useDispatch();
  // Runs after the first render, and again only if `dispatch` changes, which it does not for the
  // same store. The result is not read here, so neither the page nor its button waits for the
  // request.
  useEffect(() => {
    dispatch(fetchProviders({ filter: EnumProviderFilters.ManagementToolsOnboarding }));
  }, [dispatch]);

  return (
    <WhitePage outsideTabNavigation noPaddingTop>
      <ScrollView
        style={{ alignSelf: 'stretch' }}
        contentContainerStyle={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(16) }}
      >
        <PlugOut style={{ alignSelf: 'center' }} />
        <Typography.Text
          text={t('onboardingAggregation.headline')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
          style={{ lineHeight: scaleUsingWidth(22) }}
        />
        <Typography.Text
          text={t('onboardingAggregation.description')}
          family="MUKTA_REGULAR"
          weight="H4"
          style={{ lineHeight: scaleUsingWidth(22) }}
        />
        <Typography.Text text={t('onboardingAggregation.keyPoints.title')} family="MUKTA_BOLD" weight="H4" />
        {KEY_POINT_ICONS.map((Icon, index) => (
          <View key={index} style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(16) }}>
            <Icon color={THEME.primary[500]} />
            <Typography.Text
              text={t(`onboardingAggregation.keyPoints.items.${index}`)}
              family="MUKTA_REGULAR"
              weight="H4"
              style={{ flex: 1 }}
            />
          </View>
        ))}
        <Message withIcon content={t('onboardingAggregation.note')} />
        <Buttons.Primary
          label={t('onboardingAggregation.searchCTA')}
          withoutSpacing
          onPress={() => navigate('MODAL_CHOOSE_AGGREGATED_ACCOUNT')}
        />
      </ScrollView>
    </WhitePage>
  );
}

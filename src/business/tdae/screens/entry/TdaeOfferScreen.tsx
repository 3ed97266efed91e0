/*
 * Lays out the sales page of the service: header picture, title, a list of selling points with
 * icons, and two buttons below. The first button hands over to useTdaeTakeService, which supplies
 * both the press handler and the loading flag. The second opens a modal with more details and
 * leaves the offer as it is. Nothing here navigates once the service is taken, since TdaeRouter
 * decides from its own data when this page gives way to the home.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { GradientBackround } from '@/business/services/components/GradientBackround';
import { ServiceLayout } from '@/business/services/components/ServiceLayout';
import { useTdaeTakeService } from '@/business/tdae/hooks/useTdaeTakeService';
import { UrssafHeader } from '@/business/tdae/pictures/UrssafHeader';
import { UrssafLogo } from '@/business/tdae/pictures/UrssafLogo';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Notifications } from '@/ui/icons/Notifications';
import { PieGraph } from '@/ui/icons/PieGraph';
import { Withdraw } from '@/ui/icons/Withdraw';
import { WhitePage } from '@/ui/pages/WhitePage';

/**
 * Each name is the React key of its row and the last part of its translation key, so a new entry
 * also needs a text under sellingPoints: 'estimate' reads "…sellingPoints.estimate". The const
 * assertion keeps the names as literal types, which lets the composed key be typed more narrowly
 * than a plain string.
 */
const SELLING_POINTS = [
  { icon: Notifications, name: 'notification' },
  { icon: PieGraph, name: 'estimate' },
  { icon: Withdraw, name: 'account' },
] as const;

/** Presents the declaration service to a company that hasn't taken it. */
export function TdaeOfferScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  // The request and its progress live in the hook. This page passes them to the button and holds
  // no state of its own.
  const { handleTakeServicePress, isLoading } = useTdaeTakeService();

  // The callout with the buttons stands beside the layout, not inside its content. In the list,
  // icon is renamed to Icon because JSX takes a lower-case tag for a built-in element instead of a
  // variable.
  return (
    <WhitePage headerSize="large" statusBarTheme="light" outsideTabNavigation>
      <GradientBackround />
      <ServiceLayout.Layout>
        <ServiceLayout.Top withMargin={false} content={<UrssafHeader size={104} />} />
        <ServiceLayout.Bottom
          content={
            <View style={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(16) }}>
              <Typography.Text
                text={t('screens.services.urssaf.offerScreen.title')}
                role="heading"
                family="MONTSERRAT_BOLD"
                weight="H4"
                centered
              />
              {SELLING_POINTS.map(({ icon: Icon, name }) => (
                <View
                  key={name}
                  style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(16) }}
                >
                  <Icon size={32} color={THEME.primary.default} />
                  <Typography.Text
                    text={t(`screens.services.urssaf.offerScreen.sellingPoints.${name}`)}
                    family="MUKTA_REGULAR"
                    weight="H4"
                    style={{ flex: 1 }}
                  />
                </View>
              ))}
              <UrssafLogo />
            </View>
          }
        />
      </ServiceLayout.Layout>
      <ServiceLayout.Callout>
        <Buttons.Primary
          label={t('screens.services.urssaf.offerScreen.takeService')}
          loading={isLoading}
          onPress={handleTakeServicePress}
        />
        <Buttons.Ternary
          label={t('screens.services.more')}
          withoutSpacing
          onPress={() => navigation.navigate('MODAL_TDAE_OFFER_DETAILS')}
        />
      </ServiceLayout.Callout>
    </WhitePage>
  );
}

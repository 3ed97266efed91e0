/*
 * Presents the founding service in a modal: a coloured top with the heading and a rocket, then the
 * description, the selling points and the partner's logo. Two ways lead on from here. The main
 * button opens the partner's link directly, while the smaller one goes to the modal with the
 * details, which ends in the same link.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { GradientBackround } from '@/business/services/components/GradientBackround';
import { ServiceLayout } from '@/business/services/components/ServiceLayout';
import { useOpenLegalPlaceLink } from '@/business/services/hooks/useOpenLegalPlaceLink';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyPointsList } from '@/ui/block/KeyPointsList';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { PageHeading } from '@/ui/pages/PageHeading';
import { OnboardingRocket } from '@/ui/pictures/OnboardingRocket';
import { PartnerLogo } from '@/ui/pictures/PartnerLogo';

/**
 * Stands before each text key of this modal, so the texts must all lie under this one group.
 */
const GROUP = 'screens.services.legalPlace';
/**
 * The order here is the order on the screen. Each name needs a text under `sellingPoints`:
 * 'siret', for instance, is looked up as 'screens.services.legalPlace.sellingPoints.siret'. The
 * `as const` keeps the names exact, so the keys built from them stay typed.
 */
const SELLING_POINTS = ['price', 'siret', 'proAccount', 'support'] as const;

/** Leads those without a company to the partner who founds it with them. */
export function LegalPlaceModal() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  // The same hook serves the details modal, so both buttons follow one path to the partner.
  const openLegalPlaceLink = useOpenLegalPlaceLink();
  return (
    <Modal backIcon={Cross} colorBackIcon={THEME.white}>
      <GradientBackround />
      <ServiceLayout.Layout>
        <ServiceLayout.Top
          content={
            <>
              <Typography.Text
                text={t(`${GROUP}.label`)}
                role="heading"
                family="MUKTA_BOLD"
                weight="H3"
                color={THEME.white}
                centered
              />
              <OnboardingRocket color={THEME.white} />
            </>
          }
        />
        <ServiceLayout.Bottom
          content={
            <View style={{ alignItems: 'center', padding: 16 }}>
              <PageHeading text={t(`${GROUP}.desc`)} />
              <KeyPointsList keyPoints={SELLING_POINTS.map((name) => t(`${GROUP}.sellingPoints.${name}`))} />
              <PartnerLogo partner="LegalPlace" />
              <Buttons.Ternary
                label={t(`${GROUP}.more`)}
                withoutSpacing
                onPress={() => navigation.navigate('MODAL_LEGAL_PLACE_DETAILS')}
              />
            </View>
          }
        />
      </ServiceLayout.Layout>
      <ServiceLayout.CallToAction label={t(`${GROUP}.button`)} onPress={openLegalPlaceLink} />
    </Modal>
  );
}

import { View } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { MutuaideAssistance } from '@/ui/icons/MutuaideAssistance';
import { TravelInsurer } from '@/ui/pictures/TravelInsurer';

// TO FILL IN BEFORE A RELEASE: both texts `insurance_desc` stand in for the insurers' legal mentions. Only the
// insurers can tell what belongs there.
const INSURERS = {
  europAssistance: { texts: 'screens.insurances.europAssistanceFooter', logo: <TravelInsurer size={60} /> },
  mutuaide: {
    texts: 'screens.insurances.premium.hospitalizationInsurance.modal',
    logo: <MutuaideAssistance />,
  },
} as const;

const COLOR = { color: THEME.info.default };

/** Who insures a guarantee, with the mention that the law asks for. */
export function InsurerMention({ insurer }: { insurer: keyof typeof INSURERS }) {
  const { t } = useTranslation();
  const { texts, logo } = INSURERS[insurer];
  return (
    <View style={{ marginTop: scaleUsingHeight(24), gap: scaleUsingHeight(8) }}>
      <Typography.Subtitle text={t(`${texts}.insurance`)} style={COLOR} />
      {logo}
      <Typography.Subtitle text={t(`${texts}.insurance_desc`)} style={COLOR} />
    </View>
  );
}

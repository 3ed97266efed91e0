import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import type { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { useAdditionalServices } from '@/business/services/hooks/useAdditionalServices';
import { THEME } from '@/core/brand/theme';
import { hasText, type TextKey, t } from '@/core/texts/I18n';
import { MixedText } from '@/design-system/components/typography/MixedText';

/** The pieces of the paragraph; each insurance has some of them. */
const PIECES = ['bottomDesc1', 'bottomDescCTA', 'bottomDesc2', 'bottomDesc'];
const LINK = 'bottomDescCTA';

/** Ends the details of an insurance. Its link leads to the broker's page, if there is one. */
export function SimplisClosingText({ id }: { id: EnumOfferServiceId }) {
  const navigation = useNavigation<Navigation>();
  const [service] = useAdditionalServices([id]).additionalServices;
  const uri = service?.redirectionUrl;
  const link = {
    textFamily: 'MUKTA_BOLD',
    color: THEME.primary.default,
    onPress: () => void (uri && navigation.navigate('APP_WEBVIEW', { uri })),
  } as const;

  return (
    <MixedText
      weight="H4"
      textFamily="MUKTA_REGULAR"
      textArray={PIECES.map((name) => ({ name, key: `screens.services.${id}.details.${name}` }))
        .filter(({ key }) => hasText(key))
        .map(({ name, key }) => ({ key, text: t(key as TextKey), ...(name === LINK && link) }))}
    />
  );
}

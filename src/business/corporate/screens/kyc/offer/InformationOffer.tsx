/*
 * Lists the packages of one offer under a short description, and ends with a link to the
 * comparison of offers. `useOfferPackages` turns the offer into keys and icons, and the texts are
 * looked up by offer type and by package key. It holds no state, so another `offer` is enough to
 * change what it shows.
 */
import { View } from 'react-native';
import type { BankOffer } from '@/business/corporate/corporateTypes';
import { useOfferPackages } from '@/business/corporate/hooks/useOfferPackages';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Send } from '@/ui/icons/Send';
import { ListItem } from '@/ui/list/ListItem';
import { ListItems } from '@/ui/list/ListItems';

/** What an offer with a card brings. */
export function InformationOffer({ offer }: { offer: BankOffer }) {
  const { t } = useTranslation();
  // Each `key` serves both as the row's id and as the end of its text key,
  // `offers.packages.<key>`. A new package therefore needs a text of that name.
  const packages = useOfferPackages(offer);
  // The list doesn't scroll by itself, because `OfferChoice` puts all of this inside its own
  // vertical `ScrollView`.
  return (
    // The room at the end lets the last row scroll clear of what lies over the page's bottom.
    <View style={{ alignSelf: 'stretch', paddingBottom: scaleUsingHeight(80) }}>
      <Typography.Text
        text={t(`screens.kyc.selectOffer.information.${offer.offerType}.desc`)}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
        style={{ marginHorizontal: scaleUsingWidth(24), marginVertical: scaleUsingHeight(8) }}
      />
      <ListItems
        scrollEnabled={false}
        hasSeparator={false}
        data={packages.map(({ key, icon }) => ({
          id: key,
          component: ListItem,
          label: t(`offers.packages.${key}`),
          icon,
          arrow: false,
        }))}
      />
      <Buttons.Ternary
        label={t('screens.kyc.selectOffer.compareCta')}
        icon={Send}
        iconSize={24}
        withIconRight
        onPress={() => openURL(BRAND_CONFIG.contractLinks.OFFERS)}
      />
    </View>
  );
}

/*
 * Draws a card with a company's name and three captioned rows for its legal form, its address and
 * its SIREN. The card translates the captions, turns each value into a plain string and hands both
 * to a private row component, which only lays them out. It fetches nothing and keeps no state, so
 * it shows just what its props hold at each render.
 */
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { getLegalFormLabel } from '@/core/company/getLegalFormLabel';
import { useTranslation } from '@/core/texts/I18n';
import { Text } from '@/design-system/components/typography/Text';
import { Corporate } from '@/ui/icons/Corporate';
import { House } from '@/ui/icons/House';
import type { IconProps } from '@/ui/icons/IconSvg';
import { Suitcase } from '@/ui/icons/Suitcase';

type CorporateCardProps = {
  /** A company that hides its details has only a SIREN. */
  companyInformations: {
    siren: string;
    name?: string;
    legalFormCode?: string;
    postalCode?: string;
    city?: string;
  };
  style?: StyleProp<ViewStyle>;
};

type RowProps = { icon: ComponentType<IconProps>; caption: string; value: string };

/**
 * Takes the icon as a component, not as an element, so that the row itself sets the size. It is
 * renamed with a capital because JSX reads a lower-case tag as the name of a built-in element.
 */
function Row({ icon: Icon, caption, value }: RowProps) {
  return (
    <View style={{ flexDirection: 'row', marginTop: scaleUsingWidth(16) }}>
      <Icon size={24} />
      <View style={{ flex: 1, marginLeft: scaleUsingWidth(16) }}>
        <Text text={caption} family="MUKTA_REGULAR" weight="H4" color={THEME.info[400]} />
        <Text text={value} family="MUKTA_BOLD" weight="H4" color={THEME.info[600]} />
      </View>
    </View>
  );
}

/** Sums up a company, for its owner to recognise it. */
export function CorporateCard({ companyInformations, style }: CorporateCardProps) {
  const { t } = useTranslation();
  // Only siren is sure to be there. Postal code and city are joined after the missing ones are
  // dropped: "75001" and "Paris" give "75001 Paris", a city alone gives "Paris" without a leading
  // space, and neither gives an empty value under a caption that stays.
  const { name, legalFormCode, postalCode, city, siren } = companyInformations;
  return (
    <View
      style={[
        {
          width: '100%',
          padding: scaleUsingWidth(24),
          borderWidth: 2,
          borderRadius: 16,
          borderColor: THEME.info[100],
          backgroundColor: THEME.info[90],
        },
        style,
      ]}
    >
      <Text text={name} family="MUKTA_BOLD" weight="H3" color={THEME.info[600]} />
      <Row
        icon={Corporate}
        caption={t('onboardingCorporate.summary.infos.juridical')}
        value={t(`onboardingCorporate.legalFormLabel.${getLegalFormLabel(legalFormCode)}`)}
      />
      <Row
        icon={House}
        caption={t('onboardingCorporate.summary.infos.adress')}
        value={[postalCode, city].filter(Boolean).join(' ')}
      />
      <Row icon={Suitcase} caption={t('onboardingCorporate.summary.infos.siren')} value={siren} />
    </View>
  );
}

/*
 * Shows a modal with the price, the partner and a description of the founding service, all taken
 * from the translations, so it needs no route parameters. The texts scroll, while the button that
 * opens the partner's link stands outside the scroll view and stays in reach. The cross in the
 * corner is the way back.
 */
import { View } from 'react-native';
import { useOpenLegalPlaceLink } from '@/business/services/hooks/useOpenLegalPlaceLink';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { PartnerLogo } from '@/ui/pictures/PartnerLogo';

const GROUP = 'screens.services.legalPlace';
/**
 * The `as const` keeps the exact string as the type. Keys built from it, such as
 * 'screens.services.legalPlace.details.title', can then be checked against the known texts; a
 * plain string type would lose that.
 */
const DETAILS = `${GROUP}.details` as const;
/**
 * Spread into the texts below. The `as const` keeps the family and weight as exact names, where
 * they would otherwise widen to any string.
 */
const BOLD = { family: 'MUKTA_BOLD', weight: 'H4' } as const;
/**
 * Holds no colour, so the line under the price can add its own beside the spread.
 */
const REGULAR = { family: 'MUKTA_REGULAR', weight: 'H4' } as const;

/** More about the founding of a company. */
export function LegalPlaceDetailsScreen() {
  const { t } = useTranslation();
  const openLegalPlaceLink = useOpenLegalPlaceLink();
  return (
    <Modal backIcon={Cross}>
      <ModalHeader>
        <Typography.Text text={t(`${GROUP}.label`)} role="heading" centered {...BOLD} />
      </ModalHeader>
      <ModalScrollView
        style={{ flex: 1 }}
        showsVerticalScrollIndicator={false}
        containerStyle={{ gap: scaleUsingHeight(32), padding: scaleUsingWidth(16) }}
      >
        <Typography.Text
          text={t(`${DETAILS}.title`)}
          family="MUKTA_BOLD"
          weight="H3"
          style={{ lineHeight: scaleUsingWidth(30) }}
        />
        <View>
          <Typography.Text text={t(`${DETAILS}.priceDetails1`)} {...BOLD} />
          <Typography.Text text={t(`${DETAILS}.priceDetails2`)} {...REGULAR} color={THEME.info[400]} />
        </View>
        <View style={{ alignItems: 'flex-start' }}>
          <Typography.Text text={t(`${DETAILS}.about`)} role="heading" {...BOLD} />
          <PartnerLogo partner="LegalPlace" />
          <Typography.Text text={t(`${DETAILS}.summary`)} {...REGULAR} />
        </View>
        <View>
          <Typography.Text text={t(`${DETAILS}.descTitle`)} role="heading" {...BOLD} />
          <Typography.Text text={t(`${DETAILS}.desc`)} {...REGULAR} />
        </View>
      </ModalScrollView>
      <Buttons.Primary
        label={t(`${GROUP}.button`)}
        onPress={openLegalPlaceLink}
        style={{ marginTop: scaleUsingHeight(16) }}
      />
    </Modal>
  );
}

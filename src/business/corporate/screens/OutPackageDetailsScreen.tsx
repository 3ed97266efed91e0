/*
 * Draws a modal that lists extra fees below a link to the price page and above a support address
 * that can be copied. The list is worked out once when the module loads, from the brand, and each
 * number in it picks a pair of texts from the catalogue. Opening the link and copying the address
 * are the only actions, and the screen keeps no state of its own.
 */
import { useCopyText } from '@/core/alerts/useCopyText';
import { BRAND, EnumBrands } from '@/core/brand/brand';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';

const TEXTS = 'screens.profile.offerDetails.outPackageDetails';
/**
 * `as const` keeps the literal types, so that the object can be spread into the typography props.
 */
const TEXT = { weight: 'H4', textFamily: 'MUKTA_REGULAR' } as const;

/**
 * Each number is part of two catalogue keys: 3 reads `info3Title` and `info3Desc`. A further fee
 * needs its number here and both texts there.
 */
const FEES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;
/** The banks have no fees for cheques. */
const CHEQUE_FEES: readonly number[] = [4, 8];
/**
 * ZELTO shows all 11; another brand drops 4 and 8 and shows nine, with the remaining numbers
 * unchanged so that they still match their texts.
 */
const shownFees = BRAND === EnumBrands.ZELTO ? FEES : FEES.filter((fee) => !CHEQUE_FEES.includes(fee));

/** What costs extra beyond the monthly price of an offer with a card. */
export function OutPackageDetailsScreen() {
  const { t } = useTranslation();
  const copyText = useCopyText();
  // This text is both what the user reads and what `openURL` gets, so each translation has to be
  // an address that can be opened.
  const pricePage = t(`${TEXTS}.subTitleLink`);
  const supportEmail = t('screens.helpAndAssistance.email');

  return (
    <Modal backIcon={Cross}>
      <ModalHeader />
      <ModalScrollView>
        <ModalBody containerStyle={{ alignItems: 'stretch', gap: scaleUsingHeight(16) }}>
          <Typography.Text
            text={t(`${TEXTS}.title`)}
            role="heading"
            family="MUKTA_BOLD"
            weight="H3"
            centered
          />
          <Typography.MixedText
            {...TEXT}
            textArray={[
              { key: 'offers', text: t(`${TEXTS}.subTitle`) },
              {
                key: 'link',
                text: pricePage,
                color: THEME.primary.default,
                onPress: () => openURL(pricePage),
              },
            ]}
          />
          <Typography.Text text={t(`${TEXTS}.desc`)} family={TEXT.textFamily} weight={TEXT.weight} />
          {shownFees.map((fee) => (
            <Typography.MixedText
              {...TEXT}
              key={fee}
              textArray={[
                { key: 'title', text: t(`${TEXTS}.info${fee}Title`), textFamily: 'MUKTA_BOLD' },
                { key: 'amount', text: t(`${TEXTS}.info${fee}Desc`) },
              ]}
            />
          ))}
          <Typography.MixedText
            {...TEXT}
            textArray={[
              { key: 'contact', text: t(`${TEXTS}.contact`) },
              {
                key: 'email',
                text: supportEmail,
                color: THEME.primary.default,
                onPress: () => copyText(supportEmail),
              },
            ]}
          />
        </ModalBody>
      </ModalScrollView>
    </Modal>
  );
}

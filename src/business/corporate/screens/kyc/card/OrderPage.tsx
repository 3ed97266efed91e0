/*
 * Lays out a scrolling page with an introduction, whatever the caller puts in the middle, and a
 * confirm button. The content grows to the height of the page, which lets the button's automatic
 * top margin push it to the bottom when the middle is short. It holds no state of its own.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';

type OrderPageProps = {
  /**
   * Shown as the loading state of the button. The caller has to set it back when the order ends,
   * as nothing here does so.
   */
  isOrdering: boolean;
  onConfirm: () => void;
  /** What is ordered. */
  children: ReactNode;
};

/** The last look before a card is ordered. */
export function OrderPage({ isOrdering, onConfirm, children }: OrderPageProps) {
  const { t } = useTranslation();
  return (
    <ScrollView
      contentContainerStyle={{ flexGrow: 1, padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}
    >
      <Typography.Text
        text={t('screens.kyc.card.validOffer.desc')}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
      />
      {children}
      <Buttons.Primary
        label={t('screens.kyc.card.validOffer.confirm')}
        withoutSpacing
        noMargin
        style={{ marginTop: 'auto' }}
        loading={isOrdering}
        onPress={onConfirm}
      />
    </ScrollView>
  );
}

/*
 * Builds the modal that the details screens share, together with the small blocks they put inside
 * it. The offer supplies the headline, the prices and the action, while the caller adds the rest
 * as children. At the foot stands either a fixed button or a price bar that appears on scrolling.
 * For the bar, scroll, layout and content size events all feed one function, which compares the
 * offset with a threshold.
 */
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import type { OfferDetailsParams } from '@/business/services/servicesTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { PriceBar } from './PriceBar';

export const Heading = ({ text }: { text: string }) => (
  <Typography.Text text={text} role="heading" family="MUKTA_BOLD" weight="H4" style={{ marginTop: 8 }} />
);

/**
 * Yields nothing for a missing or empty text, so callers can pass optional texts without a check,
 * and no empty row takes up a gap.
 */
export const Paragraph = ({ text }: { text?: string }) =>
  text ? <Typography.Text text={text} family="MUKTA_REGULAR" weight="H4" /> : null;

/** Introduces the partner. */
export function About({ offer: { name, logo } }: { offer: OfferDetailsParams }) {
  const { t } = useTranslation();
  return (
    <>
      <Heading text={`${t('screens.services.about')} ${name}`} />
      <View style={{ alignItems: 'flex-start' }}>{logo}</View>
    </>
  );
}

type OfferDetailsProps = {
  offer: OfferDetailsParams;
  /**
   * Falls back to the offer's name when it is undefined.
   */
  title?: string;
  /** How far one scrolls before the bar with the price comes up; without it there is always a button. */
  barThreshold?: number;
  children: ReactNode;
};

/** The longer presentation of a service: what it is and costs, then `children`, and the way to the partner. */
export function OfferDetails({ offer, title = offer.name, barThreshold, children }: OfferDetailsProps) {
  const { descriptionHeader, pricing1, pricing2, priceDetails, ctaText = '', ctaAction } = offer;
  // Both are needed: a threshold alone, for an offer without price details, still gives the fixed
  // button.
  const hasBar = barThreshold !== undefined && Boolean(priceDetails);
  const [isBarShown, setIsBarShown] = useState(false);
  // Stays 0 until the bar has been measured. It is added to the bottom padding, so that the end of
  // the content can be scrolled clear of the bar lying over it.
  const [barHeight, setBarHeight] = useState(0);
  // Kept in a ref because scroll events come often and need no redraw by themselves; only a change
  // of `isBarShown` does.
  const position = useRef({ y: 0, content: 0, view: 0 });

  // Merges the one measure that changed into the others, then decides anew. The three events may
  // come in any order, so nothing is decided until both heights are known.
  function follow(change: Partial<typeof position.current>) {
    const { y, content, view } = Object.assign(position.current, change);
    if (!barThreshold || !content || !view) return;
    // A tall phone may not be able to scroll that far. Offsets are rounded.
    const end = Math.max(0, content - view - 1);
    // With a threshold of 260, content of 900 and a view of 700, `end` is 199, so the bar comes up
    // at 199 instead of never. If the content is shorter than the view, `end` is 0 and the bar
    // shows at once.
    setIsBarShown(y >= Math.min(barThreshold, end));
  }

  return (
    <Modal backIcon={Cross}>
      <ModalHeader>
        <Typography.Text text={title} role="heading" family="MONTSERRAT_EXTRABOLD" weight="H5" centered />
      </ModalHeader>
      <ModalScrollView
        style={{ flex: 1 }}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={10}
        onScroll={({ nativeEvent }) => follow({ y: nativeEvent.contentOffset.y })}
        onLayout={({ nativeEvent }) => follow({ view: nativeEvent.layout.height })}
        onContentSizeChange={(_width, content) => follow({ content })}
        containerStyle={{
          gap: scaleUsingHeight(12),
          padding: scaleUsingWidth(20),
          paddingBottom: scaleUsingHeight(20) + barHeight,
        }}
      >
        <Typography.Text
          text={descriptionHeader}
          family="MUKTA_BOLD"
          weight="H3"
          style={{ lineHeight: scaleUsingWidth(30) }}
        />
        {pricing1 || pricing2 ? (
          <View>
            {[pricing1, pricing2].map(
              (price) =>
                price && (
                  <Typography.Text
                    key={price}
                    text={price}
                    family="MUKTA_BOLD"
                    weight="H4"
                    color={THEME.info[400]}
                  />
                ),
            )}
          </View>
        ) : null}
        {children}
      </ModalScrollView>
      {hasBar ? (
        <PriceBar
          offer={offer}
          isShown={isBarShown}
          onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
        />
      ) : (
        <View style={{ alignItems: 'center', paddingTop: 10, paddingBottom: 16 }}>
          <Buttons.Primary label={ctaText} smallPadding noMargin onPress={ctaAction} />
        </View>
      )}
    </Modal>
  );
}

/*
 * Shows a spending limit as a card: the remaining amount, a coloured bar, and the spent and
 * maximum amounts beneath it. The bar's length and colour both come from one rounded share of
 * `leftValue` in `rightValue`. The remaining amount is taken from `value` as given and isn't
 * worked out from the other two, so the caller has to keep the three consistent.
 */
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatCurrency } from '@/core/format/amountFormat';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Text } from '@/design-system/components/typography/Text';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { ProgressBar } from '@/ui/pages/ProgressBar';

type CeilingItemProps = {
  /** What may still be spent. */
  value?: number;
  /**
   * Replaces the translated title, and also names the progress bar. An empty string counts as a
   * label; only a missing one brings the translation.
   */
  label?: string;
  /** What was spent. */
  leftValue?: number;
  /** The ceiling. */
  rightValue?: number;
  /** Changes the ceiling. */
  update?: () => void;
};

type BoundProps = { amount: number; caption: string; align: 'left' | 'right' };

/**
 * Both bounds may shrink, so long amounts wrap within the row instead of pushing each other out of
 * the card.
 */
function Bound({ amount, caption, align }: BoundProps) {
  return (
    <View style={{ flexShrink: 1 }}>
      <Text
        text={formatCurrency(amount)}
        family="MUKTA_BOLD"
        weight="H5"
        color={THEME.info[600]}
        style={{ textAlign: align }}
      />
      <Text
        text={`(${caption})`}
        family="MUKTA_REGULAR"
        weight="H6"
        color={THEME.info[400]}
        style={{ textAlign: align }}
      />
    </View>
  );
}

/** The part of a ceiling that is spent, in whole hundredths. */
function getSpentShare(spent: number, ceiling: number): number {
  // A ceiling of zero counts as fully used, which also avoids 0 / 0, whose NaN would pass through
  // the limits below.
  const share = ceiling === 0 ? 1 : spent / ceiling;
  // Limited to 0 to 1 before rounding: spending 120 of 100 gives 1, and a negative amount gives 0.
  // 45 of 60 gives 0.75.
  return Math.round(Math.min(Math.max(share, 0), 1) * 100) / 100;
}

function getBarColor(share: number): string {
  // The share arrives already rounded, which shifts the limits slightly: 904 of 1000 becomes 0.9
  // and is still a warning, while 906 becomes 0.91 and is danger. Likewise 796 of 1000 becomes 0.8
  // and is already a warning.
  if (share > 0.9) return THEME.danger.default;
  return share >= 0.8 ? THEME.warning.default : THEME.success.default;
}

/** A gauge: how much of a ceiling is spent, and what is left of it. */
export function CeilingItem({ value = 0, label, leftValue = 0, rightValue = 1, update }: CeilingItemProps) {
  // Without amounts the defaults give 0 / 1, an empty bar in the success colour; a default ceiling
  // of 0 would show a full one in the danger colour.
  const { t } = useTranslation();
  const title = label ?? t('screens.cardCeilings.summary.leftToSpend');
  const share = getSpentShare(leftValue, rightValue);
  // The default padding is switched off because the card sets its own, scaled to the screen. The
  // button and the line above it appear only when `update` is given, so a card without it is
  // read-only.
  return (
    <WhiteRoundedContainer
      radius={16}
      shadowed
      withDefaultPadding={false}
      style={{ paddingHorizontal: scaleUsingWidth(20), paddingVertical: scaleUsingHeight(16) }}
    >
      <Text text={title} family="MUKTA_REGULAR" weight="H5" color={THEME.info[500]} />
      <Text text={formatCurrency(value)} family="MONTSERRAT_BOLD" weight="H3" color={THEME.info[600]} />
      <ProgressBar
        percent={share}
        label={title}
        color={getBarColor(share)}
        style={{ marginVertical: scaleUsingHeight(12) }}
      />
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 16 }}>
        <Bound amount={leftValue} caption={t('screens.cardCeilings.edit.amountSpent')} align="left" />
        <Bound amount={rightValue} caption={t('screens.cardCeilings.edit.amountMax')} align="right" />
      </View>
      {update && (
        <View style={{ marginTop: 16, paddingTop: 8, borderTopWidth: 1, borderColor: THEME.info[100] }}>
          <Buttons.Ternary
            label={t('screens.cardCeilings.summary.updateCeiling')}
            withoutSpacing
            onPress={update}
          />
        </View>
      )}
    </WhiteRoundedContainer>
  );
}

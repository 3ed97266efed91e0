/*
 * Shows a bottom sheet over a coloured background, with the amount and the counterparty on top and
 * a list of details below. The props vary the two things that matter to its scrolling: how high
 * the top is and how long the list is.
 */
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { Definitions } from '@/design-system/components/definitions/Definitions';
import { Typography } from '@/design-system/components/typography/Typography';
import { NewBottomSheet } from '@/ui/bottom-sheet/NewBottomSheet';

/**
 * Fourteen rows, from "Détail 1" with "Facture 2026-100" to "Détail 14" with "Facture 2026-113".
 */
const DETAILS = Array.from({ length: 14 }, (_, index) => ({
  label: `Détail ${index + 1}`,
  value: `Facture 2026-${100 + index}`,
}));

type BottomSheetSectionProps = { counterparty?: string; isShort?: boolean };

/** A transaction: its amount stays in view above the details. */
export function BottomSheetSection({
  counterparty = 'Atelier Jégou',
  isShort = false,
}: BottomSheetSectionProps) {
  // With isShort only the first two details are left, for a sheet with little to scroll.
  return (
    <View style={{ flex: 1, backgroundColor: THEME.primary[100] }}>
      <NewBottomSheet.Container>
        <NewBottomSheet.Top innerStyle={{ alignItems: 'center', paddingHorizontal: 24 }}>
          <Typography.Amount value={-1234.56} large />
          <Typography.Text text={counterparty} family="MUKTA_BOLD" weight="H3" centered />
        </NewBottomSheet.Top>
        <NewBottomSheet.Bottom>
          <Definitions data={isShort ? DETAILS.slice(0, 2) : DETAILS} borderTopBottom={false} />
        </NewBottomSheet.Bottom>
      </NewBottomSheet.Container>
    </View>
  );
}

/** A name so long that the header has to stand still from the start. */
export function HighBottomSheetSection() {
  // Only the name differs; isShort keeps its default, so all fourteen details are there.
  return (
    <BottomSheetSection counterparty="Société coopérative des maraîchers et horticulteurs du pays de Quimper et de la vallée de l’Odet" />
  );
}

/*
 * Draws one beneficiary as a row to tap, with initials, name and IBAN. The IBAN is formatted for
 * the eye only: a tap hands over the beneficiary unchanged.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatIBAN } from '@/core/format/formatIBAN';
import { getInitials } from '@/core/format/getInitials';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { RightArrow } from '@/ui/icons/RightArrow';
import { InitialsBadge } from '@/ui/list/InitialsBadge';

type BeneficiaryListItemProps = {
  beneficiary: Beneficiary;
  /** Lines lie above the first row and below each. */
  isFirst: boolean;
  /**
   * Gets the beneficiary as an argument, so that one handler can serve all rows.
   */
  onPress: (beneficiary: Beneficiary) => void;
};

/**
 * `memo` skips a row whose three props are the same as before, which needs a stable `onPress` from
 * the list. The arrow function inside doesn't disturb that, as it's no prop of the row. With the
 * borders as set here, three rows show four lines.
 */
export const BeneficiaryListItem = memo(({ beneficiary, isFirst, onPress }: BeneficiaryListItemProps) => (
  <View style={{ borderColor: THEME.info[100], borderBottomWidth: 1, borderTopWidth: isFirst ? 1 : 0 }}>
    <TouchableScale
      onPress={() => onPress(beneficiary)}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: scaleUsingWidth(12),
        paddingVertical: scaleUsingWidth(12),
      }}
    >
      <InitialsBadge text={getInitials(beneficiary)} />
      <View style={{ flex: 1 }}>
        <Typography.Text text={beneficiary.nameAccount} family="MUKTA_BOLD" weight="H4" />
        <Typography.Text
          text={formatIBAN(beneficiary.iban)}
          family="MUKTA_REGULAR"
          weight="H6"
          color={THEME.info[500]}
        />
      </View>
      <RightArrow color={THEME.info[400]} />
    </TouchableScale>
  </View>
));

/*
 * Shows the results of a search as rows under a button for adding. `rows` is the list's own copy
 * of the results, which lags behind the prop while a search runs, so the screen doesn't go empty
 * between two letters.
 */
import { useCallback, useMemo, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { AddUser } from '@/ui/icons/AddUser';
import { type ItemInfo, ListView } from '@/ui/list/ListView';
import { BeneficiaryListItem } from './BeneficiaryListItem';

type BeneficiariesListProps = {
  beneficiaries: Beneficiary[];
  /** While it lasts, the beneficiaries that were found before stay. */
  isSearching: boolean;
  onAddBeneficiary: () => void;
  onPressBeneficiary: (beneficiary: Beneficiary) => void;
};

/** The beneficiaries that were found, below the button that adds one. */
export function BeneficiariesList({
  beneficiaries,
  isSearching,
  onAddBeneficiary,
  onPressBeneficiary,
}: BeneficiariesListProps) {
  const { t } = useTranslation();
  const [rows, setRows] = useState(beneficiaries);
  // Setting state while rendering makes React start over before the old rows are painted. The
  // comparison ends this after one round, since `rows` is then the same array. If `rows` holds two
  // entries and the prop turns empty during a search, the two stay; once the search is over,
  // whatever the prop holds takes their place.
  if (!isSearching && rows !== beneficiaries) setRows(beneficiaries);

  // Has to keep its identity, since the list below is memoised on it.
  const renderItem = useCallback(
    ({ item, index }: ItemInfo<Beneficiary>) => (
      <BeneficiaryListItem beneficiary={item} isFirst={index === 0} onPress={onPressBeneficiary} />
    ),
    [onPressBeneficiary],
  );
  // Gives React the same element when only `isSearching` has changed, so the list isn't rendered
  // again for that.
  return useMemo(
    () => (
      <ListView
        data={rows}
        renderItem={renderItem}
        ListHeaderComponent={
          <Buttons.Ternary
            label={t('screens.transfer.addBeneficiaryTitle')}
            icon={AddUser}
            iconSize={28}
            withoutSpacing
            onPress={onAddBeneficiary}
            style={{ alignSelf: 'flex-start', marginBottom: scaleUsingHeight(12) }}
          />
        }
        // There may be hundreds, and each letter changes them all: rows take the next beneficiary instead of giving way.
        keyExtractor={(_beneficiary, index) => String(index)}
        initialNumToRender={7}
        windowSize={2}
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={Keyboard.dismiss}
        showsVerticalScrollIndicator={false}
      />
    ),
    [rows, renderItem, onAddBeneficiary, t],
  );
}

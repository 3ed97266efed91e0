/*
 * Fetches the regional banks and narrows them down on the device as the user types. The text lives
 * in this component, and the fetched list reaches renderResults through Loaded. There
 * filterSubBanks brings the two together, and either the rows or a message comes out. No request
 * depends on the text.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { SearchPanel } from '@/business/corporate/components/SearchPanel';
import type { SubBank } from '@/business/corporate/corporateTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Loaded } from '@/ui/containers/Loaded';
import { FieldSearch } from '@/ui/forms/FieldSearch';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { filterSubBanks } from './filterSubBanks';
import { SearchSubBankList } from './SearchSubBankList';

/**
 * Unwraps the answer, so that renderResults gets the bare list. Defined outside the component, it
 * stays the same function for useLoad at each render.
 */
const fetchSubBanks = async () => (await CorporateApi.getSubBanks()).data;

/** All regional banks, and a field that narrows them down. */
export function SubBankSearch({ onFocus }: StepPageProps) {
  const { t } = useTranslation();
  // Starts empty, and an empty text is contained in any other, so at first all banks with an id
  // are listed.
  const [searchText, setSearchText] = useState('');
  const loading = useLoad(fetchSubBanks);
  useFocusEffect(onFocus);

  // Reads searchText from the current render, so each keystroke filters the full list anew:
  // deleting a letter brings banks back.
  function renderResults(subBanks: SubBank[]) {
    const found = filterSubBanks(subBanks, searchText);
    // An empty list and a text that matches nothing end in the same message.
    if (found.length > 0) return <SearchSubBankList items={found} />;
    return (
      <Typography.Text text={t('subBank.search.noResult')} family="MUKTA_REGULAR" weight="H4" centered />
    );
  }

  return (
    <SearchPanel
      title={t('subBank.search.title')}
      note={<Typography.Text text={t('subBank.search.desc')} family="MUKTA_REGULAR" weight="H4" centered />}
    >
      <View style={{ paddingHorizontal: scaleUsingWidth(16), marginBottom: scaleUsingHeight(20) }}>
        <FieldSearch
          value={searchText}
          onChange={setSearchText}
          placeholder={t('subBank.search.placeholder')}
        />
      </View>
      <Loaded {...loading}>{renderResults}</Loaded>
    </SearchPanel>
  );
}

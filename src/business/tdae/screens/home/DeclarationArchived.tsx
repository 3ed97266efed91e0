/*
 * Lists the archived records from the store as cards, or shows a notice in their place when there
 * are none.
 */
import { FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectArchivedRecords } from '@/business/tdae/tdaeSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { DeclarationArchivedItem } from './DeclarationArchivedItem';
import { DeclarationNotAvailable } from './DeclarationNotAvailable';

/** The past periods. */
export function DeclarationArchived() {
  const { t } = useTranslation();
  const records = useSelector(selectArchivedRecords);
  // The notice replaces the whole list, so the FlatList below never gets an empty array.
  if (records.length === 0) {
    return (
      <DeclarationNotAvailable
        title={t('screens.services.urssaf.home.noArchivedDeclaration.title')}
        text={t('screens.services.urssaf.home.noArchivedDeclaration.text')}
      />
    );
  }
  // The key joins company and period, so the same sortKey under two companies still gives two
  // keys. The tall empty footer lets the last card scroll well clear of the bottom edge.
  return (
    <FlatList
      data={records}
      keyExtractor={({ corporateId, sortKey }) => `${corporateId}${sortKey}`}
      renderItem={({ item }) => <DeclarationArchivedItem tdaeRecord={item} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ gap: scaleUsingHeight(12), padding: scaleUsingWidth(16) }}
      ListFooterComponent={<View style={{ height: scaleUsingHeight(200) }} />}
    />
  );
}

/*
 * Shows a search field twice: alone, with its text held here, and as the input of
 * AutoSuggestInput. In the second case the value and the change handler come from
 * AutoSuggestInput, which gets its suggestions from findBanks and hands items, loading and
 * inputValue to the list. The two fields share no state.
 */
import { useState } from 'react';
import { THEME } from '@/core/brand/theme';
import { removeAccentsFrom } from '@/core/format/removeAccentsFrom';
import { AutoSuggestInput } from '@/ui/forms/AutoSuggestInput';
import { FieldSearch } from '@/ui/forms/FieldSearch';
import { FocusElementWrapper } from '@/ui/forms/FocusElementWrapper';
import { List } from '@/ui/list/List';
import type { ListItemEntityProps } from '@/ui/list/ListItemEntity';
import type { ListItemData } from '@/ui/list/ListItems';
import { GalleryPage } from './GalleryPage';
import { Note } from './Note';

const BANKS = ['Banque des Alpes', 'Crédit Océan', 'Épargne du Midi', 'Société Lémanique'];

/**
 * Matches anywhere in the name, whatever the case: "OC" finds "Crédit Océan" and "Société
 * Lémanique". An empty query finds all four banks. It is async because suggestions are awaited,
 * though nothing here waits.
 */
const findBanks = async (query: string): Promise<ListItemData<ListItemEntityProps>[]> =>
  BANKS.filter((name) => removeAccentsFrom(name).toLowerCase().includes(query.toLowerCase())).map(
    (label) => ({ id: label, component: List.ItemEntity, label, initial: label[0] }),
  );

export function SearchSection() {
  // Belongs to the first field only. Its cancel button writes "annulé" instead of clearing the
  // text, so the press can be seen.
  const [text, setText] = useState('');
  return (
    <GalleryPage>
      <FieldSearch
        value={text}
        onChange={setText}
        error="Ce nom est inconnu"
        touched
        hasCancelButton
        onPressCancelButton={() => setText('annulé')}
      />
      <Note text="Sur téléphone, le bloc remonte de 60 points avec le clavier." />
      <FocusElementWrapper delta={60}>
        <AutoSuggestInput
          input={({ value, onChangeText }) => (
            <FieldSearch value={value} onChange={onChangeText} placeholder="Votre banque" />
          )}
          list={({ items, loading, inputValue }) => (
            <>
              <Note
                text={loading ? 'Recherche en cours' : `${items.length} pour « ${inputValue} »`}
                color={THEME.info[400]}
              />
              <List.ListItems data={items} scrollEnabled={false} />
            </>
          )}
          fetchSuggestions={findBanks}
          spaceBetween={20}
        />
      </FocusElementWrapper>
    </GalleryPage>
  );
}

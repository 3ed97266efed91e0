/*
 * Opens the shared actions sheet with a list of actions and notes which one was carried out. The
 * sheet itself is not rendered here: this page only hands it the actions through the context, so
 * it must stand below the provider of that context. The handlers run later, from the sheet, and
 * write their result back into this page's state.
 */
import { useState } from 'react';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Cheque } from '@/ui/icons/Cheque';
import { DownloadArrow } from '@/ui/icons/DownloadArrow';
import { Rib } from '@/ui/icons/Rib';
import { useActionsSheetContext } from '@/ui/list/actionsSheet/ActionsSheetContext';
import { List } from '@/ui/list/List';
import { GalleryPage } from './GalleryPage';
import { Note } from './Note';

/**
 * Spread first into each action, so that an action could override any of these.
 */
const SHARED = { component: List.Item, iconSize: 24, withBackgroundIcon: false, arrow: false };

export function ActionsSheetSection() {
  const { setActionOn, setActions, setActionIsLoadingById } = useActionsSheetContext();
  const [done, setDone] = useState('rien');

  // Passes on the first count actions: 3 gives all of them, 1 only the cheque.
  function open(count: number) {
    setActionOn(true);
    setActions(
      [
        {
          ...SHARED,
          id: 'cheque',
          icon: Cheque,
          label: 'Déposer un chèque',
          desc: 'Le formulaire prend un moment',
          // Stands for an action that takes time: the result is noted a second after the press,
          // while the other two note theirs at once.
          onPress: async () => {
            // The id has to be the one of this action, as the loading state is kept by id.
            setActionIsLoadingById('cheque', true);
            await new Promise((resolve) => setTimeout(resolve, 1000));
            setDone('chèque');
          },
        },
        {
          ...SHARED,
          id: 'rib',
          icon: Rib,
          label: 'Voir mon RIB',
          desc: 'À copier ou à partager',
          onPress: () => setDone('RIB'),
        },
        {
          ...SHARED,
          id: 'export',
          icon: DownloadArrow,
          label: 'Exporter mes opérations',
          desc: 'Un relevé par mois',
          onPress: () => setDone('export'),
        },
      ].slice(0, count),
    );
  }

  return (
    <GalleryPage>
      <Buttons.Primary label="Ouvrir les actions" onPress={() => open(3)} />
      <Buttons.Secondary label="Une seule action" onPress={() => open(1)} />
      <Note text={`Fait : ${done}`} centered />
    </GalleryPage>
  );
}

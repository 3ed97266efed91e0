/*
 * Stacks Message and Notification in their variants, with and without title, icon and buttons. Two
 * of them can be closed: they report it through onClose, and this component removes them by
 * dropping its flag. The others stay for as long as the section is mounted.
 */
import { useState } from 'react';
import { Typography } from '@/design-system/components/typography/Typography';
import { Message } from '@/ui/block/Message';
import { Notification } from '@/ui/block/Notification';
import { Card } from '@/ui/icons/Card';
import { Invoices } from '@/ui/icons/Invoices';
import { Warning } from '@/ui/icons/Warning';
import { BrokenCup } from '@/ui/pictures/BrokenCup';
import { GalleryPage } from './GalleryPage';

/**
 * The illustration prop takes a component, not an element, so the size has to be fixed in a
 * wrapper. Declared outside the section, it stays the same component from one redraw to the next;
 * declared inside, it would be mounted again each time.
 */
const SmallCup = () => <BrokenCup size={70} />;

export function MessagesSection() {
  // Nothing sets this back to true: once closed, the message returns when the section is mounted
  // again.
  const [isMessageOpen, setIsMessageOpen] = useState(true);
  // Separate from the flag above, so that closing the card leaves the message in place.
  const [isCardOpen, setIsCardOpen] = useState(true);
  return (
    <GalleryPage>
      <Message title="Bon à savoir" content="Votre relevé de mars est prêt." withIcon />
      {isMessageOpen && (
        <Message
          variant="important"
          title="Virement programmé"
          content="Il partira le lundi 3 juin, et vous pouvez l’annuler jusqu’à la veille."
          withIcon
          isCloseable
          onClose={() => setIsMessageOpen(false)}
        />
      )}
      <Message variant="warning" content="Il manque un justificatif à cette dépense." withIcon />
      <Message
        variant="error"
        title="Carte refusée"
        content={<Typography.Text text="Ce texte garde son propre style." family="MUKTA_BOLD" />}
      />
      {isCardOpen && (
        <Notification
          theme="default"
          variant="icon"
          icon={Invoices}
          label="Configurez vos devis et factures"
          subText="Commencer"
          withArrow
          isCloseable
          onClose={() => setIsCardOpen(false)}
          onPress={() => {}}
        />
      )}
      <Notification
        theme="primary"
        variant="illustration"
        illustration={SmallCup}
        label="Votre carte est en route"
        subText="Elle arrive sous cinq jours ouvrés"
        hasSubTextActiveColor={false}
        onPress={() => {}}
      />
      <Notification
        theme="warning"
        variant="icon"
        icon={Warning}
        label="Supprimer cette notification ?"
        tertiaryButtonText="Annuler"
        primaryButtonText="Supprimer"
      />
      <Notification
        theme="primary"
        icon={Card}
        label="Commander une carte"
        tertiaryButtonText="Plus tard"
        primaryButtonText="Commander"
      />
    </GalleryPage>
  );
}

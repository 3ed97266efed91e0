/*
 * Shows toggle rows in their variants, each with its own state, so that one can be switched
 * without moving the others.
 */
import { type ComponentProps, useState } from 'react';
import { Card } from '@/ui/icons/Card';
import { Fingerprint } from '@/ui/icons/Fingerprint';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { List } from '@/ui/list/List';
import { GalleryPage } from './GalleryPage';

/**
 * Here "checked" is only the starting value: a later change of the prop has no effect. The state
 * and the handler come after the spread props and so win over an onPress from the caller. A row
 * that starts checked goes to false on its first press.
 */
function Toggle({ checked = false, ...rowProps }: ComponentProps<typeof List.ItemToggle>) {
  const [isOn, setIsOn] = useState(checked);
  return <List.ItemToggle {...rowProps} checked={isOn} onPress={() => setIsOn(!isOn)} />;
}

const DESCRIPTION = 'Vous pourrez vous connecter sans saisir votre mot de passe';

export function TogglesSection() {
  return (
    <GalleryPage>
      <Toggle label="Sans icône" />
      <Toggle label="Se connecter avec son empreinte" desc={DESCRIPTION} icon={Fingerprint} checked />
      <Toggle label="Paiements en ligne" icon={Card} withBackgroundIcon checked />
      <Toggle label="Carte bloquée" icon={Card} withBackgroundIcon variant={EnumListItemVariant.danger} />
      <Toggle label="Désactivé" icon={Card} disabled />
      <Toggle label="Désactivé, en marche" icon={Card} withBackgroundIcon disabled checked />
      <Toggle label="Désactivé, interrupteur normal" disabled checked preventSwitchTouch />
    </GalleryPage>
  );
}

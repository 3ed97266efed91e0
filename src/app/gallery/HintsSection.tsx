/*
 * Gathers the three kinds of hint: a tooltip around an element, a help mark in each of its
 * positions, and a new feature message that depends on a stored flag. The first two need no state
 * here. For the last, a button resets the flag and then mounts the message afresh, so that it can
 * be seen more than once.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ZeltoStorage } from '@/core/storage/ZeltoStorage';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { MessageNewFeature } from '@/ui/block/messageNewFeature/MessageNewFeature';
import { Camera } from '@/ui/icons/Camera';
import { TooltipPosition } from '@/ui/tooltip/getTooltipStyle';
import { HelpTips } from '@/ui/tooltip/HelpTips';
import { MessageTooltip } from '@/ui/tooltip/MessageTooltip';
import { GalleryPage } from './GalleryPage';
import { Note } from './Note';

const HELP = 'Un même justificatif peut porter plusieurs taux : indiquez la TVA de chacun.';
/**
 * The button writes this key and the message reads it, so both must use the same one.
 */
const KEY = 'TRANSFR_NEW_FEATURES_TUTORIAL';

export function HintsSection() {
  // Serves as the message's React key: going from 0 to 1 discards the mounted message with its
  // state and mounts a new one.
  const [round, setRound] = useState(0);
  const forget = async () => {
    // Awaited before the round changes, otherwise the new message could read the flag before it is
    // reset.
    await ZeltoStorage.setItem(KEY, false);
    setRound(round + 1);
  };
  return (
    <GalleryPage>
      <MessageTooltip placement="bottom" content="Sous l’élément, avec une flèche" withIcon>
        <Buttons.Secondary label="Élément" />
      </MessageTooltip>
      <View style={{ alignSelf: 'flex-end', marginTop: 96 }}>
        <MessageTooltip
          placement="top"
          content="Scannez votre IBAN pour gagner du temps"
          style={{ width: 300, alignSelf: 'flex-end' }}
        >
          <Camera />
        </MessageTooltip>
      </View>
      {Object.values(TooltipPosition).map((position) => (
        <View key={position} style={{ flexDirection: 'row', gap: 8, marginLeft: 120 }}>
          {/* The left boxes are measured from the right edge of the screen. */}
          <HelpTips text={HELP} position={position} xOffset={position.endsWith('left') ? 70 : 0} />
          <Note text={position} />
        </View>
      ))}
      <Buttons.Ternary label="Oublier que le message a été vu" onPress={forget} />
      <MessageNewFeature
        key={round}
        storageKey={KEY}
        triggerMode="focus"
        placement="bottom"
        content="Profitez d’une meilleure visibilité sur vos plafonds"
      >
        <Buttons.Primary label="Virement" />
      </MessageNewFeature>
    </GalleryPage>
  );
}

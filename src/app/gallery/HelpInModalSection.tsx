/*
 * Fills a modal with a long scrolling form in which each block pairs a title and a help mark with
 * a field. The header stays outside the scroll view, so it keeps its place while the blocks move
 * under it. The fields hold their own texts, and this component has no state.
 */
import { View } from 'react-native';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { HelpTips } from '@/ui/tooltip/HelpTips';
import { FieldSample } from './FieldSample';

/**
 * Each entry makes one block and also serves as its React key, so the entries must differ from one
 * another. Their number is what makes the form long enough to scroll.
 */
const RATES = ['20 %', '10 %', '5,5 %', '2,1 %', '0 %', 'Autre taux', 'Remise', 'Port', 'Consigne', 'Total'];

/** A long form in a modal: the help opens beside its question mark, wherever that has scrolled to. */
export function HelpInModalSection() {
  return (
    <Modal backIcon={Cross}>
      <ModalHeader>
        <Typography.Text text="Vérification du justificatif" family="MONTSERRAT_BOLD" weight="H4" />
      </ModalHeader>
      <ModalScrollView containerStyle={{ padding: 16 }}>
        {RATES.map((rate) => (
          <View key={rate} style={{ gap: 4 }}>
            <View style={{ flexDirection: 'row', gap: 8 }}>
              <Typography.Text text={`TVA à ${rate}`} family="MUKTA_BOLD" weight="H4" />
              <HelpTips text={`Le montant de la TVA à ${rate}, tel qu’il figure sur le justificatif.`} />
            </View>
            <FieldSample label="Montant" />
          </View>
        ))}
      </ModalScrollView>
    </Modal>
  );
}

import { useNavigation } from '@react-navigation/native';
import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import type Animated from 'react-native-reanimated';
import { deviceHeight, deviceWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Button } from '@/design-system/components/buttons/Button';
import { Cross } from '@/ui/icons/Cross';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { useMissingHeight } from '@/ui/modals/useMissingHeight';
import { useTouchRest } from '@/ui/navigation/TouchRest';
import { TutorialSlider } from './TutorialSlider';

/** A higher screen has room for all of it in a small card. */
const FITTING_SIZE = deviceHeight < 800 ? EnumModalSize.LARGE : EnumModalSize.SMALL;

type TutorialModalProps = {
  size?: EnumModalSize;
  slides: ReactElement[];
  /** What stays above the slides. */
  children?: ReactNode;
};

/** Explains something on a few slides. Its button leads to the next one, and closes the modal on the last. */
export function TutorialModal({ size = FITTING_SIZE, slides, children }: TutorialModalProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const slider = useRef<Animated.ScrollView>(null);
  const [index, setIndex] = useState(0);
  const { missingHeight, listeners } = useMissingHeight();
  const rest = useTouchRest();
  const isLast = index === slides.length - 1;

  function goOn() {
    if (isLast) {
      navigation.goBack();
      return;
    }
    // Not at each new slide: whoever leafs by hand is quicker.
    rest();
    slider.current?.scrollTo({ x: deviceWidth * (index + 1) });
  }

  return (
    <Modal backIcon={Cross} size={size} missingHeight={missingHeight}>
      <ModalHeader />
      {children}
      <TutorialSlider ref={slider} slides={slides} index={index} setIndex={setIndex} listeners={listeners} />
      <Button onPress={goOn} style={{ marginHorizontal: 24, marginBottom: 24 }}>
        {t(isLast ? 'common.understood' : 'common.next')}
      </Button>
    </Modal>
  );
}

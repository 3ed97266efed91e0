/*
 * Assembles a modal from its header, body and footer, as a step of a funnel would. The header
 * carries a title, an action on the right and a progress bar; the body holds a picture in a
 * circle.
 */
import { THEME } from '@/core/brand/theme';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { ImageInCircle } from '@/ui/containers/ImageInCircle';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Search } from '@/ui/icons/Search';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalFooter } from '@/ui/modals/ModalFooter';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { StepNavigatorProgressBar } from '@/ui/pages/StepNavigatorProgressBar';
import { PICTURE } from './picture';

/** A step of a funnel in its modal card. */
export function ModalSection() {
  // The step of 0.4 is a fixed fraction, so the bar is partly filled and doesn't move. The button
  // stretches itself across the footer, whatever alignment the footer gives its children.
  return (
    <Modal backIcon={ArrowLeft}>
      <ModalHeader actionRight={<Search />}>
        <Typography.Text text="Choisir une banque" family="MONTSERRAT_EXTRABOLD" weight="H4" />
        <StepNavigatorProgressBar step={{ withProgressBar: true, step: 0.4 }} />
      </ModalHeader>
      <ModalBody>
        <ImageInCircle imageProps={{ source: PICTURE }} innerCircleColor={THEME.info[800]} />
      </ModalBody>
      <ModalFooter>
        <Buttons.Primary label="Continuer" style={{ alignSelf: 'stretch' }} />
      </ModalFooter>
    </Modal>
  );
}

/*
 * Shows the stepper in two uses: steps that hold form fields, and steps that carry only labels.
 * Each container runs through the states done, ongoing and disabled, which are fixed here, so
 * nothing advances on a press. In both, the last step hides its vertical line, as no step follows
 * to which it could lead.
 */
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { ArrowRight } from '@/ui/icons/ArrowRight';
import { Ok } from '@/ui/icons/Ok';
import { Stepper } from '@/ui/stepper/Stepper';
import { FieldSample } from './FieldSample';
import { GalleryPage } from './GalleryPage';

/**
 * Steps of the timeline have no children to give them height, so their line gets its length from
 * here. The 30 is scaled with the height of the screen, and both visible lines share the result.
 */
const LINE_HEIGHT = scaleUsingHeight(30);

/** A form in steps, and a timeline without content. */
export function StepperSection() {
  return (
    <GalleryPage>
      <Stepper.Container>
        <Stepper.Step state="done" label="Mois du relevé" iconProps={{ Icon: Ok }}>
          <FieldSample label="Mois" value="Mars 2026" />
        </Stepper.Step>
        <Stepper.Step state="ongoing" label="Adresse e-mail" iconProps={{ iconText: '2' }}>
          <FieldSample label="E-mail" />
          <FieldSample label="Copie à" />
        </Stepper.Step>
        <Stepper.Step state="disabled" label="Envoi" iconProps={{ iconText: '3' }} hideVerticalLine />
      </Stepper.Container>
      <Stepper.Container style={{ marginTop: 24 }}>
        <Stepper.Step
          state="done"
          label="Déclaration"
          subLabel="Envoyée le 12 avril 2026"
          iconProps={{ Icon: Ok }}
          verticalLineHeight={LINE_HEIGHT}
        />
        <Stepper.Step
          state="ongoing"
          label="Autorisation du paiement"
          subLabel="Avant le 30 avril 2026"
          iconProps={{ iconText: '2' }}
          verticalLineHeight={LINE_HEIGHT}
          verticalLineBorderStyle="dashed"
          rightIcon={<ArrowRight color={THEME.primary.default} />}
        />
        <Stepper.Step state="disabled" label="Paiement" iconProps={{ iconText: '...' }} hideVerticalLine />
      </Stepper.Container>
    </GalleryPage>
  );
}

/*
 * Puts the form controls on one page, some live and some fixed in a state. The live ones are
 * controlled: the value lives in this component's state, goes down as a prop and comes back
 * through a setter. The switches and checkboxes without a handler are there for their look.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Checkbox } from '@/ui/forms/Checkbox';
import { CheckboxWithLabel } from '@/ui/forms/CheckboxWithLabel';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { Form } from '@/ui/forms/Form';
import { Slider } from '@/ui/forms/Slider';
import { GalleryPage } from './GalleryPage';
import { Note } from './Note';

const LABEL = 'Montant';
const ROW = { flexDirection: 'row', alignItems: 'center', gap: 16 } as const;

export function FormSection() {
  // Undefined stands for no amount and is shown as "aucune", while 0 is still shown as 0. A press
  // on the note sets 1500 from outside the input, which shows how the input takes a value that
  // wasn't typed.
  const [amount, setAmount] = useState<number | undefined>(1234.5);
  // The second switch shows the opposite of this one and has no handler, so it moves just when the
  // first does.
  const [isOn, setIsOn] = useState(true);
  // The error is the negation of this value: the box starts in error and leaves it once ticked.
  const [isAccepted, setIsAccepted] = useState(false);
  // One string for both radio buttons, so filling one empties the other.
  const [answer, setAnswer] = useState('oui');
  // Starts on a multiple of the slider's step of 5, below its maximum of 90.
  const [days, setDays] = useState(30);
  return (
    <GalleryPage>
      <Form.FieldWrapper>
        <FieldLabel value="€">{LABEL}</FieldLabel>
        <Form.NumberInput testID="amount" value={amount} onValueChange={setAmount} suffix="€" />
      </Form.FieldWrapper>
      <Note text={`Valeur : ${amount ?? 'aucune'}`} onPress={() => setAmount(1500)} />
      <View style={ROW}>
        <Form.Switch label="TVA" value={isOn} onValueChange={setIsOn} />
        <Form.Switch value={!isOn} />
        <Form.Switch disabled />
        <Form.Switch disabled value />
      </View>
      <View style={ROW}>
        <Checkbox />
        <Checkbox checked />
        <Checkbox partiallyChecked />
        <Checkbox error />
        <Checkbox error checked />
        <Checkbox error partiallyChecked />
        <Checkbox disabled />
        <Checkbox disabled checked />
      </View>
      <CheckboxWithLabel
        value={isAccepted}
        onChange={setIsAccepted}
        error={!isAccepted}
        label={({ color }) => (
          <Note
            text="J'accepte les conditions générales d'utilisation et j'ai pris connaissance des tarifs"
            color={color}
          />
        )}
      />
      {['oui', 'non'].map((label) => (
        <Form.RadioButtonWithLabel
          key={label}
          label={label}
          isFilled={answer === label}
          onPress={() => setAnswer(label)}
        />
      ))}
      <Form.RadioButtonWithLabel label="désactivé" disabled />
      <View style={{ flexDirection: 'row' }}>
        <Slider label="Délai de paiement" value={days} setValue={setDays} maximumValue={90} step={5} />
      </View>
      <Note text={`${days} jours`} centered />
    </GalleryPage>
  );
}

/*
 * Shows the controls for choosing: a radio list, two pickers and a date picker. Each is
 * controlled: the page holds the value, passes it down and replaces it when the control reports a
 * choice. The date picker stands beside the page, not in it, and is opened by the button that
 * shows the current date.
 */
import { useState } from 'react';
import { dayjs } from '@/core/format/frenchDates';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Form } from '@/ui/forms/Form';
import { Picker } from '@/ui/forms/Picker';
import { phoneCountryCodesPicker } from '@/ui/forms/phoneCountryCodesPicker';
import { RadioButtonList } from '@/ui/forms/RadioButtonList';
import { GalleryPage } from './GalleryPage';
import { Note } from './Note';

/**
 * Shown as they are with a percent sign, so 5.5 reads "5.5%". They also serve as keys and must
 * stay distinct.
 */
const RATES = [0, 5.5, 10, 20];

export function ChoicesSection() {
  const [chosen, setChosen] = useState(10);
  // Undefined until a country is picked, so the picker starts with no choice.
  const [country, setCountry] = useState<string>();
  // Passed as a function, so that today's date is taken once, at the first render.
  const [date, setDate] = useState(() => dayjs());
  const [isPickingDate, setIsPickingDate] = useState(false);
  return (
    <>
      <GalleryPage>
        <RadioButtonList
          scrollEnabled={false}
          data={RATES.map((value) => ({
            value,
            isSelected: value === chosen,
            // isSelected is worked out from the chosen value on each render, so at most one rate
            // is selected.
            onPress: () => setChosen(value),
          }))}
          keyExtractor={({ value }) => String(value)}
          renderItem={({ item }) => (
            <Typography.Text text={`${item.value}%`} family="MUKTA_BOLD" weight="H4" />
          )}
        />
        <Picker testID="country" items={phoneCountryCodesPicker} value={country} onValueChange={setCountry} />
        <Picker
          items={[{ label: 'Annulé', value: 'CANCELLED' }]}
          value="CANCELLED"
          Icon={null}
          disabled
          onValueChange={() => {}}
        />
        <Buttons.Secondary
          label={date.format('D MMMM YYYY')}
          withoutSpacing
          onPress={() => setIsPickingDate(true)}
        />
        <Note text="Sur un iPhone, la liste est une roue. Le calendrier ne s'ouvre que sur téléphone." />
      </GalleryPage>
      <Form.DatePicker
        visible={isPickingDate}
        date={date}
        onChange={(chosen) => {
          // Closes the picker along with the choice. Here chosen is the date, and hides the rate
          // of the same name.
          setIsPickingDate(false);
          setDate(chosen);
        }}
      />
    </>
  );
}

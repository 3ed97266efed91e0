import { useState } from 'react';
import { Text } from '@/design-system/components/typography/Text';
import { Picker } from '@/ui/forms/Picker';
import { phoneCountryCodesPicker } from '@/ui/forms/phoneCountryCodesPicker';
import { RadioButtonList } from '@/ui/forms/RadioButtonList';
import { GalleryPage } from './GalleryPage';
import { Note } from './Note';

const RATES = [0, 5.5, 10, 20];

export function ChoicesSection() {
  const [chosen, setChosen] = useState(10);
  const [country, setCountry] = useState<string>();
  return (
    <GalleryPage>
      <RadioButtonList
        scrollEnabled={false}
        data={RATES.map((value) => ({
          value,
          isSelected: value === chosen,
          onPress: () => setChosen(value),
        }))}
        keyExtractor={({ value }) => String(value)}
        renderItem={({ item }) => <Text text={`${item.value}%`} family="MUKTA_BOLD" weight="H4" />}
      />
      <Picker testID="country" items={phoneCountryCodesPicker} value={country} onValueChange={setCountry} />
      <Picker
        items={[{ label: 'Annulé', value: 'CANCELLED' }]}
        value="CANCELLED"
        icon={null}
        disabled
        onValueChange={() => {}}
      />
      <Note text="Sur un iPhone, la liste est une roue. Les calendriers ne s'ouvrent que sur téléphone." />
    </GalleryPage>
  );
}

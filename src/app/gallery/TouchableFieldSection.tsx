/*
 * Shows a field that takes no typing but still reacts to touch: editable and disabled are both
 * false, and onTouch does the work.
 */
import { useState } from 'react';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { Search } from '@/ui/icons/Search';
import { GalleryPage } from './GalleryPage';

/** A field that only opens another screen: here it counts how often. */
export function TouchableFieldSection() {
  // At 0 the value is empty and the placeholder shows; the first touch turns it into "Ouvert 1
  // fois".
  const [count, setCount] = useState(0);
  return (
    <GalleryPage>
      <FieldWrapper>
        <FieldTextInput
          value={count ? `Ouvert ${count} fois` : ''}
          placeholder="Rechercher un client"
          withLabel={false}
          editable={false}
          disabled={false}
          rightElement={Search}
          onChangeText={() => {}}
          onTouch={() => setCount(count + 1)}
        />
      </FieldWrapper>
    </GalleryPage>
  );
}

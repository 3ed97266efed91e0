/*
 * Feeds a masked input from one state and prints that same state below it, so the two can be
 * compared while typing.
 */
import { useState } from 'react';
import { Typography } from '@/design-system/components/typography/Typography';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { GalleryPage } from './GalleryPage';

const LABEL = 'IBAN';
const LETTER = /[a-z]/i;
/**
 * Accepts both cases, like the letters above.
 */
const CHARACTER = /[a-z0-9]/i;
const GROUP = [' ', CHARACTER, CHARACTER, CHARACTER, CHARACTER];
/**
 * Four places, then seven groups of a space and four characters: 4 + 7 × 5 = 39 entries, room for
 * 32 characters and 7 spaces. flat is needed because the mask is one plain list, not a list of
 * groups.
 */
const IBAN = [LETTER, LETTER, CHARACTER, CHARACTER, ...Array(7).fill(GROUP).flat()];

/** A masked field, and under it the text that a form receives. */
export function MaskedIbanSection() {
  const [iban, setIban] = useState('');
  return (
    <GalleryPage>
      <FieldWrapper>
        <FieldLabel value={iban}>{LABEL}</FieldLabel>
        <FieldTextInput value={iban} onChangeText={setIban} mask={IBAN} />
      </FieldWrapper>
      <Typography.Text text={iban} testID="raw-iban" family="INCONSOLATA_REGULAR" weight="H4" />
    </GalleryPage>
  );
}

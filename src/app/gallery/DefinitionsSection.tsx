/*
 * Draws one set of label and value rows twice with Definitions: the full set, then its first two
 * rows with borderTopBottom off.
 */
import { THEME } from '@/core/brand/theme';
import { Definitions } from '@/design-system/components/definitions/Definitions';
import { Icons } from '@/ui/icons/Icons';
import { GalleryPage } from './GalleryPage';

/**
 * The const assertion keeps the family as a literal type but makes the tuple readonly, so the full
 * set is spread into a fresh array; slice already returns one.
 */
const ROWS = [
  { label: 'Banque', value: 'Zelto' },
  {
    label: 'Iban',
    value: 'FR76 1234 5678 9012 3456 7890 123',
    withCopyButton: true,
    family: 'INCONSOLATA_REGULAR',
  },
  { label: 'Bic', value: 'ZELTFRPP', withCopyButton: true, icon: Icons.Share },
  { label: 'Statut', value: 'Refusé', color: THEME.danger.default, icon: Icons.Information },
] as const;

export function DefinitionsSection() {
  return (
    <GalleryPage>
      <Definitions data={[...ROWS]} />
      <Definitions data={ROWS.slice(0, 2)} borderTopBottom={false} />
    </GalleryPage>
  );
}

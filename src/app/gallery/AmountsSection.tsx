/*
 * Lays out amounts and prices side by side to compare their variants: large or normal, with or
 * without sign, negative, zero, in another currency and in each shade.
 */
import { View } from 'react-native';
import { SHADED_COLORS, type ShadedColor } from '@/design-system/components/typography/Amount';
import { Typography } from '@/design-system/components/typography/Typography';
import { GalleryPage } from './GalleryPage';

const { Amount, Price } = Typography;

export function AmountsSection() {
  // The shades are read from SHADED_COLORS, so a new one appears here by itself. The cast is
  // needed because Object.keys returns plain strings.
  return (
    <GalleryPage>
      <Amount value={1234.56} large />
      <Amount value={-1234567.8} large hasSign={false} />
      <Amount value={1234.56} large isUnderInvest />
      <Amount value={1234.56} />
      <Amount value={-5} />
      <Amount value={0} />
      <Amount value={-5} hasSign={false} currency="USD" />
      <Amount value={1234.56} isUnderInvest />
      {(Object.keys(SHADED_COLORS) as ShadedColor[]).map((shade) => (
        <Amount key={shade} value={1234.56} shade={shade} />
      ))}
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <Price amount={1234.56} />
        <Price amount={1234.56} theme="primary" />
        <Price amount={-1234.56} theme="primary" noBackground />
      </View>
    </GalleryPage>
  );
}

import { View } from 'react-native';
import { Bone } from '@/ui/skeleton/Bone';
import { CTA_HEIGHT, CTA_SPACE } from './TransactionCta';

/** Stands for the cards while the notes are being read. */
export function TransactionCtaSkeleton({ count }: { count: number }) {
  return (
    <View aria-busy>
      {Array.from({ length: count }, (_, index) => (
        <Bone key={index} width="100%" height={CTA_HEIGHT} radius={8} style={{ marginBottom: CTA_SPACE }} />
      ))}
    </View>
  );
}
